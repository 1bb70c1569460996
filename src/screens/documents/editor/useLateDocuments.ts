import { useSettled } from '@/core/hooks';
import { isEditing } from '@/domain/orderEditors';
import { useOpenOrder } from '@/screens/openOrder';

import { whatIsSent } from '../whatIsSent';

import { arrivalOf } from './arrival';
import { readRecords } from './records';
import type { DocumentTerms, Source } from './source';

/**
 * Tells the seller what has reached the server without an answer, such as what they have given up. Stands beside the cards of
 * the order's documents, which are there while none is edited; `counts` are their numbers.
 */
export function useLateDocuments<Listed, Its extends DocumentTerms>(
  source: Source<Listed, Its>,
  counts: number[],
) {
  const { orderId, order } = useOpenOrder();
  const { kind } = source;

  async function find() {
    const read = order && (await readRecords(source, order));
    // A form that has been opened meanwhile looks for itself when it is saved, and must find the trace.
    return isEditing() ? undefined : read?.find;
  }
  const sent = [undefined, ...counts].map((count) => ({
    what: whatIsSent(kind, orderId, count),
    ...arrivalOf(kind, orderId, find),
  }));
  useSettled(order ? sent : []);
}
