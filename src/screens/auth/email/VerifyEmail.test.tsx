import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import type { SellerDetails } from '@/core/records';
import { actions, store } from '@/core/store';
import { messenger } from '@/device/messenger';
import { OverlayLayer } from '@/widgets/overlay';

import { VerifyEmail } from './VerifyEmail';

const press = async (name: string) => {
  fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);
  await act(() => new Promise((settled) => setTimeout(settled, 20)));
};
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const typeAddress = (address: string) => {
  type('Please enter new email', address);
  type('Please re-enter new email', address);
};

test('another address takes the place of the seller’s own once its code is right', async () => {
  const sent: object[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_, { body } = {}) => {
    sent.push(JSON.parse(String(body)));
    return { ok: true, status: 200, text: async () => '{"success":true}' } as Response;
  });
  const tell = jest.spyOn(messenger, 'update').mockResolvedValue(undefined);
  const reload = jest.fn();
  actions.doSeller([{ seller_id: 1, email: 'mara@example.com' } as SellerDetails]);
  render(
    <Provider store={store}>
      <VerifyEmail requestEmailChange getSellerDetails={reload} />
      <OverlayLayer />
    </Provider>,
  );

  await press('Change Email');
  typeAddress('wrong@example.com');
  await press('Verify Email');
  await press('Go Back');
  expect(screen.getByLabelText('Please enter new email')).toHaveProp('value', '');
  typeAddress(' New@Example.com');
  await press('Verify Email');
  type('Authentication Code', ' 123 456');
  await press('Verify Email');
  expect(sent.slice(1)).toEqual([
    { type: '1', email: 'new@example.com' },
    { type: '3', email: 'new@example.com', otp: '123456' },
  ]);
  expect(tell).toHaveBeenCalledTimes(1);
  expect(reload).not.toHaveBeenCalled();
  await press('Okay');
  expect(reload).toHaveBeenCalledTimes(1);

  await press('Change Email');
  expect(screen.getByLabelText('Please enter new email')).toHaveProp('value', '');
});
