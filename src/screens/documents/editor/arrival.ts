import type { Id } from '@/core/api';
import { ShowMessage } from '@/core/notices';
import type { Amount, DocumentName } from '@/core/records';
import { shownAmount, type Money } from '@/domain/money';

import { priceOf, type Kind } from '../rules/price';
import { hasArrived, type Trace } from '../rules/unsaved';

import type { Find } from './records';

interface Arrived extends DocumentName {
  currency: string | null | undefined;
  total: Amount | Money | undefined;
  /** The client has been told of it. */
  isNews?: boolean;
}

/** For what the seller took for lost, and may have given up: nothing else would tell them what their client has. */
export function tellArrival(orderId: Id, { kind, count, currency, total, isNews }: Arrived) {
  const name = `${kind} ${orderId}-${count}`;
  const sum = `${currency ?? ''} ${shownAmount(total ?? 0)}`;
  ShowMessage.message(
    isNews ? `Your client has got ${name} after all: ${sum}` : `Your ${name} was saved after all: ${sum}`,
  );
}

/**
 * Finds out what became of a document that was sent without an answer, and tells the seller. `find` gives nothing when
 * nobody can tell.
 */
export function arrivalOf(kind: Kind, orderId: Id, find: () => Promise<Find | undefined>) {
  let now: Find | undefined;
  return {
    async hasArrived(sent: Trace) {
      now = await find();
      return now && hasArrived(sent, now(sent.number).stored);
    },
    onArrival({ number: count, isNews }: Trace) {
      const { stored, terms } = now!(count);
      const { total } = priceOf(stored!, terms);
      tellArrival(orderId, { kind, count, currency: stored!.currency, total, isNews });
    },
  };
}
