/*
 * Drives the hook through the real store by changing the seller's unread count, with the request
 * for the orders replaced by a fixed reply.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { ApiCall } from '@/core/api';
import type { SellerDetails } from '@/core/records';
import { actions, store } from '@/core/store';

import { useQuietOrders } from './useQuietOrders';

// The hook opens the list by itself on a focused screen only.
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

const unread = (count: number) =>
  act(async () => actions.doSeller([{ seller_id: 7, cs_message_read_count: count } as SellerDetails]));

test('the list opens by itself for a message that comes after the one before was read in it', async () => {
  const reply = { status: 200, data: { success: true, result: [{ order_id: 1 }] } };
  const fetched = jest.spyOn(ApiCall, 'getQuiteOTPOrdersList').mockResolvedValue(reply);
  const { result } = renderHook(() => useQuietOrders('dashboard', { opensItself: true }), { wrapper });

  await unread(1);
  expect(result.current.orders).toHaveLength(1);
  // The fall to 0 has to be noticed while the list is still open. Were 1 still remembered, the
  // next count of 1 would be no rise, and the list would stay closed.
  await unread(0);
  act(() => result.current.close());
  expect(result.current.orders).toBeUndefined();
  await unread(1);
  expect(result.current.orders).toHaveLength(1);
  expect(fetched).toHaveBeenCalledTimes(2);
});
