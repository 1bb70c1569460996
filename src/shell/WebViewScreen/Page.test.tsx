import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { MixPanelTrack } from '@/core/analytics';
import { config } from '@/core/config';
import type { WebViewScreenParams } from '@/core/records';
import { store } from '@/core/store';

import { Page } from './Page';

let mockOnTop = true;
const mockSetParams = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockOnTop,
  useNavigation: () => ({ setParams: mockSetParams }),
}));

let mockVisit: (address: string) => void;
let mockCrash: () => void;
jest.mock('@/device/WebPage', () => ({
  WebPage: (its: { onAddress: typeof mockVisit; onProcessGone: typeof mockCrash }) => {
    mockVisit = its.onAddress;
    mockCrash = its.onProcessGone;
    return null;
  },
}));

const mockFinish = jest.fn();
jest.mock('./finish', () => ({ finish: (ending: object) => mockFinish(ending) }));

const page = (params: Partial<WebViewScreenParams>) => (
  <Provider store={store}>
    <Page params={{ link: 'https://pay.test', ...params }} />
  </Provider>
);
const visit = (path: string) => act(() => mockVisit(`${config.sellerProdUrl}${path}`));

beforeEach(() => {
  jest.useFakeTimers();
  mockOnTop = true;
  mockFinish.mockClear();
});

test('a page ends once, and only while nothing lies over it', () => {
  const payout = { title: 'Connect Stripe', type: 'profile' } as const;
  const { rerender } = render(page(payout));
  mockOnTop = false;
  rerender(page(payout));
  visit('/stripe-return');
  visit('/stripe-refresh');
  expect(mockFinish).not.toHaveBeenCalled();

  mockOnTop = true;
  rerender(page(payout));
  visit('/stripe-return');
  expect(mockFinish.mock.calls).toEqual([[{ payout: { screen: 'Profile', connected: true } }]]);
});

test('a checkout says how it stands, so that the way back needn’t ask any more', () => {
  render(page({ title: 'Checkout', type: 'jobs', paymentStatus: '' }));
  visit('/payg_payment_cancel');
  visit('/payg_payment_success');
  expect(mockSetParams.mock.calls).toEqual([[{ paymentStatus: 'failed' }], [{ paymentStatus: 'success' }]]);
});

test('of a page that has to start again analytics get no more than its host', () => {
  const track = jest.spyOn(MixPanelTrack, 'webViewReload').mockImplementation();
  render(page({ link: 'https://me:secret@pay.test/session/secret?key=secret' }));
  act(() => mockCrash());
  expect(track).toHaveBeenCalledWith(undefined, 'pay.test');
});

test('a calendar file closes its page after a second, unless the seller was quicker', () => {
  render(page({ isICS: true })).unmount();
  jest.advanceTimersByTime(1000);
  expect(mockFinish).not.toHaveBeenCalled();

  render(page({ isICS: true }));
  act(() => jest.advanceTimersByTime(999));
  expect(mockFinish).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(1));
  expect(mockFinish).toHaveBeenCalledTimes(1);
});
