import { useLayoutEffect, useState, type ReactNode } from 'react';

import type { OrderConversationParams } from '@/core/records';
import { Surroundings } from '@/widgets/overlay';

import { OpenOrderContext } from './context';
import { openInStore } from './openInStore';
import { useGates } from './useGates';
import { useOrderRecords } from './useOrderRecords';
import { useRequests } from './useRequests';

interface Props {
  params: OrderConversationParams;
  children: ReactNode;
}

/** Opens an order for everything that is drawn in it. Another order needs another provider. */
export function OpenOrderProvider({ params, children }: Props) {
  // A push message brings the same order's id as a text. That is no reason to forget what is being done in it.
  const [{ orderId, dummyOrder = false }] = useState(params);
  useLayoutEffect(() => openInStore(orderId, dummyOrder), [orderId, dummyOrder]);

  const records = useOrderRecords(orderId, params.createdDate);
  const gates = useGates(records, dummyOrder);
  const requests = useRequests();
  const { order } = records;
  const open = {
    orderId,
    userId: params.userId || order?.user_id,
    userFirst: params.userFirst || order?.first_name || '',
    userLast: params.userLast || order?.last_name || '',
    dummyOrder,
    ...records,
    ...gates,
    ...requests,
  };
  const surround = (inside: ReactNode) => <OpenOrderContext value={open}>{inside}</OpenOrderContext>;
  return <Surroundings value={surround}>{surround(children)}</Surroundings>;
}
