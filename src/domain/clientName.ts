import type { Id } from '@/core/api';
import type { ServerText } from '@/core/records';

type Name = ServerText | undefined;

const initialOf = (name: Name) => [...(name ?? '').trim()][0] ?? '';

/** Sellers see a client's first name and the initial of the last. */
export const clientName = (first: Name, last: Name) => `${first ?? ''} ${initialOf(last)}`;

/** How lists and the conversation's header name an order. */
export const orderTitle = (first: Name, last: Name, orderId: Id) => `${clientName(first, last)} (${orderId})`;

interface Client {
  first_name?: Name;
  last_name?: Name;
  user_id?: Id | null;
}

/** What an order's conversation shows of its client until it has been loaded. */
export const clientOf = (orderId: Id, { first_name, last_name, user_id }: Client) => ({
  title: orderTitle(first_name, last_name, orderId),
  userFirst: first_name ?? '',
  userLast: last_name ?? '',
  userId: user_id ?? '',
});

/** For an avatar without a picture. */
export const initials = (first: Name, last: Name) => (initialOf(first) + initialOf(last)).toUpperCase();
