/*
 * Passes a loaded order on: its client's data goes into the route's params, the order itself into
 * the store, and the names in the params become the calling name. The params are the middle step,
 * so names that a link lacked reach the store once the order has filled them in. The flag returned
 * is true until the hand-over has marked the params with `isTaken`.
 */
import { useEffect, useEffectEvent } from 'react';

import { useTellParams } from '@/core/navigation';
import type { OrderConversationParams, OrderDetails } from '@/core/records';
import { actions } from '@/core/store';
import { orderTitle } from '@/domain/clientName';
import { isPresent } from '@/domain/orderFacts';

function clientOf(
  { orderId }: OrderConversationParams,
  order: OrderDetails,
): Partial<OrderConversationParams> {
  const { first_name, last_name, user_id, created_date } = order;
  return {
    title: orderTitle(first_name, last_name, orderId),
    userFirst: first_name ?? '',
    userLast: last_name ?? '',
    userId: user_id,
    createdDate: created_date ?? undefined,
  };
}

/**
 * Gives the loaded order to the header and to the screens above this one: links know nothing but its id. Says
 * whether somebody has just opened the order.
 */
export function useHandOver(params: OrderConversationParams, order: OrderDetails | undefined) {
  const tellParams = useTellParams<OrderConversationParams>('orderId');

  const handOver = useEffectEvent(() => {
    if (!order) return;
    const isClientKnown = isPresent(params.userId) && isPresent(params.userFirst);
    // Params that already have the user's id and first name keep what they say; only `isTaken` is
    // added to them.
    const missing = isClientKnown ? {} : clientOf(params, order);
    tellParams({ ...missing, isTaken: true });
  });

  const isOpenedAnew = !params.isTaken;
  // `isOpenedAnew` is listed so that fresh params without `isTaken` are handled again even when
  // the loaded order is still the same object.
  useEffect(() => handOver(), [order, isOpenedAnew]);

  useEffect(() => {
    if (order) actions.setOrderDetails([order]);
  }, [order]);

  const { userFirst = '', userLast = '' } = params;
  useEffect(
    () => actions.updateCallingName({ firstName: userFirst, lastName: userLast }),
    [userFirst, userLast],
  );
  return isOpenedAnew;
}
