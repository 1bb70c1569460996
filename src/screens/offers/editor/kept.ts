import type { Id } from '@/core/api';
import type { Offer } from '@/core/records';
import { getSeller } from '@/core/store';
import { storage } from '@/device/storage';
import { compareMoney } from '@/domain/money';

import type { Written } from './rules/written';

interface Kept {
  written: Written;
  /** It has been sent as it is, and may have arrived without an answer. */
  isSent?: boolean;
}

const placeOf = (orderId: Id) => `offerDraft/${getSeller()?.seller_id}/${orderId}`;

interface Part {
  item?: string | null;
  amount?: string | number | null;
}

const sameParts = (some: Part[], others: Part[] | null | undefined) =>
  some.length === others?.length &&
  some.every(
    ({ item, amount }, place) =>
      item === others[place].item && compareMoney(amount, others[place].amount) === 0,
  );

/** Whether a new offer that was sent before the app ended is one of those that the server has. */
export const hasArrived = ({ written, isSent }: Kept, offers: Offer[]) =>
  Boolean(isSent) &&
  offers.some(
    ({ offer_items, offer_deposits }) =>
      sameParts(written.lines, offer_items) && sameParts(written.payments, offer_deposits),
  );

/** What the seller has written of an order's next offer, until it is saved: also when the app ends meanwhile. */
export const keptOffer = {
  async read(orderId: Id): Promise<Kept | undefined> {
    try {
      return JSON.parse((await storage.get(placeOf(orderId))) ?? 'null') ?? undefined;
    } catch {
      return undefined;
    }
  },
  write: (orderId: Id, kept: Kept) => storage.set(placeOf(orderId), JSON.stringify(kept)),
  remove: (orderId: Id) => storage.remove(placeOf(orderId)),
};
