/*
 * Renders the tabs over the app's real store and checks both what stands on the screen and what
 * the store holds after a change of tab. The store is not reset between the tests here, so the
 * second one sets the tab it needs itself.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { actions, getState, store } from '@/core/store';

import { OrderTabs } from './OrderTabs';

const titles = { chat: 'Chat', invoice: 'Offer' };
const show = (panel: React.ReactNode) =>
  render(
    <Provider store={store}>
      <OrderTabs titles={titles} chat={<Text>Messages</Text>} panel={panel} />
    </Provider>,
  );

test('the panel is built when first looked at; a tap ends what was edited, the store alone does not', () => {
  show(<Text>Offers</Text>);
  expect(screen.queryByText('Offers')).toBeNull();
  act(() => {
    // Set directly, not by a press: the flag has to survive the store's change of tab, and fall
    // only with the tap on Chat below.
    actions.setOfferAddEditView(true);
    actions.setActiveOrderConvTab('invoice');
  });
  expect(screen.getByText('Offers')).toBeTruthy();
  expect(getState().offerAddEditView).toBe(true);
  fireEvent.press(screen.getByText('Chat'));
  expect(getState()).toMatchObject({ activeOrderConvTab: 'chat', offerAddEditView: false });
});

test('an order without a panel shows its chat alone', () => {
  // The store asks for the panel's tab, but with a null panel the chat must win and no tab may be
  // drawn.
  act(() => actions.setActiveOrderConvTab('invoice'));
  show(null);
  expect(screen.getByText('Messages')).toBeTruthy();
  expect(screen.queryByRole('tab')).toBeNull();
});
