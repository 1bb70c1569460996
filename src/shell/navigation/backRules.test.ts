import { actions, getState, RESET, store } from '@/core/store';

import { changeScreen, handleWebViewBack } from './backRules';

let mockRoute: { name: string; params?: object };
const mockBack = jest.fn();
jest.mock('@/core/navigation', () => ({
  back: () => mockBack(),
  navigationRef: { getCurrentRoute: () => mockRoute },
}));

beforeEach(() => {
  store.dispatch({ type: RESET });
  mockBack.mockClear();
});

test('back closes the open editor of an order first, and leaves the order when pressed again', () => {
  mockRoute = { name: 'OrderConversation' };
  actions.setOfferAddEditView(true);
  changeScreen();
  expect(mockBack).not.toHaveBeenCalled();
  expect(getState().offerAddEditView).toBe(false);
  changeScreen();
  expect(mockBack).toHaveBeenCalledTimes(1);
});

test.each([
  ['Checkout', '', true],
  ['Checkout', 'failed', false],
  ['Checkout', 'success', false],
  ['Checkout', undefined, false],
  ['Customer Panel', '', false],
])('back from the page "%s" with the payment "%s" asks first: %s', (title, paymentStatus, asks) => {
  mockRoute = { name: 'WebViewScreen', params: { title, paymentStatus } };
  handleWebViewBack();
  expect(getState().checkoutLeaveModalVisible).toBe(asks);
  expect(mockBack).toHaveBeenCalledTimes(asks ? 0 : 1);
});
