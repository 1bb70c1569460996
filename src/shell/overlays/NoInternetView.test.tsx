import { act, fireEvent, render, screen } from '@testing-library/react-native';

import type { NetworkState } from '@/device/network';
import { OverlayLayer } from '@/widgets/overlay';

import { NoInternetView } from './NoInternetView';

let mockTell: (state: NetworkState) => void;
const mockStop = jest.fn();
jest.mock('@/device/network', () => ({
  watchNetwork: (listener: typeof mockTell) => {
    mockTell = listener;
    return mockStop;
  },
}));

const checkConnection = jest.fn();
const view = (netOn: boolean) => (
  <>
    <NoInternetView netOn={netOn} checkConnection={checkConnection} />
    <OverlayLayer />
  </>
);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const isShown = () => screen.queryByText('No Internet Connection Found') !== null;
const isBusy = () => screen.queryByText('Check Connection') === null;

beforeEach(() => jest.useFakeTimers());

test('once closed, only the next loss of the connection shows it again', () => {
  const { rerender } = render(view(false));
  press('Close');
  rerender(view(false));
  expect(isShown()).toBe(false);
  rerender(view(true));
  rerender(view(false));
  expect(isShown()).toBe(true);
});

test.each([
  { isConnected: false, isInternetReachable: false, told: [[false]], stays: true },
  { isConnected: true, isInternetReachable: null, told: [], stays: true },
  { isConnected: true, isInternetReachable: true, told: [[true]], stays: false },
])('a check that finds %j', ({ told, stays, ...state }) => {
  checkConnection.mockClear();
  render(view(false));
  press('Check Connection');
  expect(isBusy()).toBe(true);
  act(() => mockTell(state));
  expect(checkConnection.mock.calls).toEqual(told);
  expect(isShown()).toBe(stays);
  if (!stays) return;
  act(() => jest.advanceTimersByTime(1999));
  expect(isBusy()).toBe(true);
  act(() => jest.advanceTimersByTime(1));
  expect(isBusy()).toBe(false);
});

test('the watch ends with it', () => {
  mockStop.mockClear();
  const { unmount } = render(view(false));
  press('Check Connection');
  unmount();
  expect(mockStop).toHaveBeenCalledTimes(1);
});
