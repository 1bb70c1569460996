import type { OrderConversationParams } from '@/core/records';
import { orderTitle } from '@/domain/clientName';

export interface PushPayload {
  type?: string;
  order_id?: number | string | null;
  first_name?: string;
  last_name?: string;
  user_id?: number | string;
  seller_email?: string;
  created_date?: string;
  job_id?: number | string | null;
  url?: string;
}

/** What a tapped push message asks for, and what is told about it: its type, an address and an id. */
export type PushTarget = { told: [type: string, url?: string, id?: number | string] } & (
  | { do: 'reviews' | 'tour' | 'refresh' | 'nothing' }
  | { do: 'order'; params: Omit<OrderConversationParams, 'orderStatusList'> }
  | { do: 'job'; jobId: number | string }
  | { do: 'openUrl'; url: string }
);

const isId = (value: unknown) => /^\d+$/.test(String(value));
const text = (value: unknown) => (value === undefined || value === null ? '' : String(value));

function orderParams(payload: PushPayload): Omit<OrderConversationParams, 'orderStatusList'> {
  const { order_id, first_name, last_name, user_id, seller_email, created_date } = payload;
  return {
    title: orderTitle(text(first_name), text(last_name), String(order_id)),
    orderId: String(order_id),
    userFirst: text(first_name),
    userLast: text(last_name),
    userId: text(user_id),
    isRead: false,
    artistEmail: text(seller_email),
    createdDate: created_date ? String(created_date) : undefined,
    dummyOrder: false,
  };
}

export function pushTarget(payload: PushPayload, platform: 'ios' | 'android'): PushTarget | undefined {
  const { type = '', order_id, job_id, url } = payload;
  if (type === 'review') return { do: 'reviews', told: [type] };
  if (type === 'product_tour') return { do: 'tour', told: [type] };
  if (type === 'mark-visible') return { do: 'refresh', told: [type] };
  // The server may send the empty text where there is none.
  if (text(order_id)) {
    if (!isId(order_id)) return undefined;
    return { do: 'order', params: orderParams(payload), told: ['OrderConversation', '', order_id!] };
  }
  if (type === 'job_live_notification') {
    return isId(job_id) ? { do: 'job', jobId: job_id!, told: [type, '', job_id!] } : undefined;
  }
  // Only Android leaves the address to us; iOS opens it by itself.
  const opens = platform === 'android' && url ? url : undefined;
  if (type === 'job_summary') {
    return opens ? { do: 'openUrl', url: opens, told: [type] } : { do: 'nothing', told: [type] };
  }
  return opens ? { do: 'openUrl', url: opens, told: [type, opens] } : undefined;
}
