import type { Id } from '@/core/api';
import type { ServerText } from '@/core/records';

type Name = ServerText | undefined;

const initialOf = (name: Name) => [...(name ?? '').trim()][0] ?? '';

/** Sellers see a client's first name and the initial of the last. */
export const clientName = (first: Name, last: Name) => `${first ?? ''} ${initialOf(last)}`;

/** How lists and the conversation's header name an order. */
export const orderTitle = (first: Name, last: Name, orderId: Id) => `${clientName(first, last)} (${orderId})`;

/** For an avatar without a picture. */
export const initials = (first: Name, last: Name) => (initialOf(first) + initialOf(last)).toUpperCase();
