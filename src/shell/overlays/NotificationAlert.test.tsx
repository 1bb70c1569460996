import { act, fireEvent, render, screen } from '@testing-library/react-native';

import type { OrderDetails } from '@/core/records';
import { storage } from '@/device/storage';

import { NotificationAlert } from './NotificationAlert';

const mockReported: unknown[] = [];
jest.mock('@/device/analytics', () => ({
  createAnalytics: () => ({
    track: (_: string, { action }: { action: string }) => mockReported.push(action),
  }),
}));

const order = { order_id: 5, first_name: 'Jane', last_name: 'Doe' } as OrderDetails;
const general = 'notificationAlertActionSheetDate';
const ofOrder = 'notificationAlertMessageActionSheetDate';

test.each([
  { from: 'the app', orders: [], button: 'Not Now', key: general, reported: ['Close Alert'] },
  { from: 'an order', orders: [order], button: 'Close', key: ofOrder, reported: ['Close Alert'] },
  {
    from: 'an order',
    orders: [order],
    button: 'Open Settings',
    key: ofOrder,
    reported: ['Open Settings', 'Close Alert'],
  },
])('$button, asked from $from, keeps that question away', async ({ orders, button, key, reported }) => {
  await storage.remove(general, ofOrder);
  mockReported.length = 0;
  const hide = jest.fn(async () => {});
  render(<NotificationAlert orders={orders} onShown={() => {}} hide={hide} />);

  const control = screen.getByRole('button', { name: button });
  fireEvent.press(control);
  fireEvent.press(control);
  await act(async () => {});

  expect(hide).toHaveBeenCalledTimes(1);
  expect(mockReported).toEqual(reported);
  expect(Date.parse((await storage.get(key)) ?? '')).toBeCloseTo(Date.now(), -4);
  expect(await storage.get(key === general ? ofOrder : general)).toBeNull();
});

test('names the client whose messages would be missed', () => {
  render(<NotificationAlert orders={[order]} onShown={() => {}} hide={async () => {}} />);
  expect(screen.getByText(/new messages from Jane D$/)).toBeTruthy();
});
