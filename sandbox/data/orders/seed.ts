import type { Data } from '..';

import type { Message, Order } from './order';

/** Hours after the order came in; then who wrote, "call" or the type of a notice; then the text or how the call ended. */
export type Line = [hours: number, kind: string, text: string, more?: Partial<Message>];

type PartState = 'open' | 'held' | 'released' | 'transferred';

export interface OfferSeed {
  /** Hours after the order came in, as are the two of a part: when it was paid and when released. */
  at: number;
  items: [item: string, amount: number][];
  parts: [label: string, amount: number, state?: PartState, paid?: number, released?: number][];
  draft?: true;
  /** On top of the amounts given here: on all of it, or on the marketplace's part alone. */
  gst?: 'registered' | 'unregistered';
  /** Another than the seller's own. */
  currency?: string;
}

export type DocumentSeed = Omit<OfferSeed, 'draft'>;

export interface OrderSeed {
  id: number;
  client: string;
  status: number;
  daysAgo?: number;
  /** For orders of a fixed date. */
  created?: string;
  category: number;
  project: string;
  about: string;
  budget?: number;
  lines: Line[];
  /** How many of the client's last messages the seller hasn't read. */
  unread?: number;
  offers?: OfferSeed[];
  /** Of older orders. */
  quotes?: DocumentSeed[];
  invoices?: DocumentSeed[];
  more?: Partial<Order>;
}

export interface Growing {
  data: Data;
  now: Date;
}
