import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { onNotice } from '@/core/notices';
import type { OrderDetails, SellerDetails } from '@/core/records';
import { actions, getState, RESET, store } from '@/core/store';

import { HeaderWithProgressMeterRight } from './HeaderWithProgressMeterRight';
import { OrderConversationRight } from './OrderConversationRight';

const notices: string[] = [];
onNotice((text) => void notices.push(text));

const show = (header: React.ReactElement) => render(<Provider store={store}>{header}</Provider>);
const buttons = () => screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel);

beforeEach(() => {
  store.dispatch({ type: RESET });
  notices.length = 0;
});

const blocked = { suspendOrderActions: true, suspendOrderActionType: 'subscription' } as const;
const archived = [{ order_id: 5, is_archive: 1 } as OrderDetails];

test.each([
  { number: null, block: false, shown: ['Meetings', 'Private note', 'Order menu'] },
  { number: '', block: false, shown: ['Meetings', 'Private note', 'Order menu'] },
  { number: '+61 400', block: false, shown: ['Meetings', 'Private note', 'Call', 'Order menu'] },
  { number: '+61 400', block: true, shown: ['Meetings', 'Private note', 'Order menu'] },
])('an order with $number assigned, blocked: $block, offers $shown', ({ number, block, shown }) => {
  show(<OrderConversationRight />);
  expect(buttons()).toEqual(['Meetings', 'Order menu']);
  act(() => {
    actions.showAddNotesIcon({ showAddNotesIcon: true, orderNotes: '' });
    actions.updateNumberForCall({ displayNumber: true, number });
    if (block) actions.suspendOrderActions(blocked);
  });
  expect(buttons()).toEqual(shown);
});

test.each([
  { orders: [], block: false, notice: undefined },
  { orders: [], block: true, notice: 'Please Review Membership to perform this action' },
  { orders: archived, block: true, notice: 'You have marked this order as archived' },
])('meetings: $notice', ({ orders, block, notice }) => {
  actions.setOrderDetails(orders);
  if (block) actions.suspendOrderActions(blocked);
  show(<OrderConversationRight />);
  fireEvent.press(screen.getByRole('button', { name: 'Meetings' }));
  expect(notices).toEqual(notice ? [notice] : []);
  expect(getState().showOrderEventsModal).toBe(!notice);
});

test.each([
  [0, '0%'],
  [57, '57%'],
  [100, undefined],
  [null, undefined],
])('a profile completed to %p reads %p', (progress, text) => {
  actions.doSeller([{ seller_id: 7, progress_meter: progress } as SellerDetails]);
  show(<HeaderWithProgressMeterRight />);
  expect(screen.queryByText(/%/)?.props.children.join('')).toBe(text);
});
