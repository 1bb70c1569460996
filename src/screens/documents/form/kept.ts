import type { Id } from '@/core/api';
import { getSeller } from '@/core/store';
import { storage } from '@/device/storage';
import { compareMoney } from '@/domain/money';

import type { Kind } from '../rules/price';
import type { Written } from '../rules/written';

interface Part {
  invoice_detail_id?: Id | null;
  item?: string | null;
  amount?: string | number | null;
}

/** What the server has of a document. */
export interface Stored {
  items?: Part[] | null;
  payments?: Part[] | null;
}

/** Tells whether a document is still as it was. A payment of the client leaves it the same. */
export const versionOf = ({ items, payments }: Stored) =>
  JSON.stringify(
    [items, payments].map((parts) =>
      parts?.map(({ invoice_detail_id, item, amount }) => [invoice_detail_id, item, amount]),
    ),
  );

interface Kept {
  written: Written;
  /** It has been sent as it is, and may have arrived without an answer. */
  isSent?: boolean;
  /** Of the document that it changes. */
  version?: string;
}

const sameParts = (some: Part[], others: Part[] | null | undefined) =>
  some.length === others?.length &&
  some.every(
    ({ item, amount }, place) =>
      (item ?? '') === (others[place].item ?? '') && compareMoney(amount, others[place].amount) === 0,
  );

/**
 * False once the server has what was written, or another version of the document that it changes. `edited` is
 * missing for a new one.
 */
export function isUnsaved({ written, isSent, version }: Kept, documents: Stored[], edited?: Stored) {
  if (edited || version) return edited !== undefined && version === versionOf(edited);
  const isThere = ({ items, payments }: Stored) =>
    sameParts(written.lines, items) && sameParts(written.payments, payments);
  return !isSent || !documents.some(isThere);
}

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
