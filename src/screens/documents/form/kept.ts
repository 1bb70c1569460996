import type { Id } from '@/core/api';
import { getSeller } from '@/core/store';
import { storage } from '@/device/storage';
import { compareMoney } from '@/domain/money';

import type { Kind } from '../rules/price';
import type { Written } from '../rules/written';

interface Kept {
  written: Written;
  /** It has been sent as it is, and may have arrived without an answer. */
  isSent?: boolean;
  /** Which version of a document it changes: once the server has another, it no longer counts. */
  version?: string;
}

interface Part {
  item?: string | null;
  amount?: string | number | null;
}

const sameParts = (some: Part[], others: Part[] | null | undefined) =>
  some.length === others?.length &&
  some.every(
    ({ item, amount }, place) =>
      (item ?? '') === (others[place].item ?? '') && compareMoney(amount, others[place].amount) === 0,
  );

/** What the server has of a document. */
export interface Stored {
  items: Part[] | null | undefined;
  payments: Part[] | null | undefined;
}

/** Whether a new document that was sent before the app ended is one of those that the server has. */
export const hasArrived = ({ written, isSent }: Kept, documents: Stored[]) =>
  Boolean(isSent) &&
  documents.some(
    ({ items, payments }) => sameParts(written.lines, items) && sameParts(written.payments, payments),
  );

/**
 * What the seller has written of an order's next document, or of the one with the given number, until it is
 * saved: also when the app ends meanwhile.
 */
export function keptDraft(kind: Kind, orderId: Id, count?: number) {
  const number = count === undefined ? '' : `/${count}`;
  const place = `${kind}Draft/${getSeller()?.seller_id}/${orderId}${number}`;
  return {
    async read(): Promise<Kept | undefined> {
      try {
        return JSON.parse((await storage.get(place)) ?? 'null') ?? undefined;
      } catch {
        return undefined;
      }
    },
    write: (kept: Kept) => storage.set(place, JSON.stringify(kept)),
    remove: () => storage.remove(place),
  };
}
