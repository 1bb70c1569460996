import type { PaymentPart } from '@/core/records';

import type { Written } from './written';

const idOf = ({ invoice_detail_id }: PaymentPart) => invoice_detail_id;

interface Row {
  record: PaymentPart;
}

/** Gives rows the ids under which the server has them, and takes out what else it has. */
function matched<Its extends Row>(rows: Its[], removed: PaymentPart[], stored: Row[], isOwn: boolean) {
  const saved = stored.map(({ record }) => record);
  const known = [...rows.map(({ record }) => record), ...removed].map(idOf);
  const unknown = saved.filter((record) => !known.includes(idOf(record)));
  const taken = rows.map((row) => {
    const id = idOf(row.record);
    if (id && saved.some((record) => idOf(record) === id)) return row;
    const part = isOwn && !id ? unknown.shift() : undefined;
    return { ...row, record: { ...row.record, invoice_detail_id: part && idOf(part) } };
  });
  return {
    rows: taken,
    removed: [...removed, ...unknown.map((part) => ({ ...part, is_deleted: 1 as const }))],
  };
}

/**
 * What is sent in the place of what is `stored` by then. Where that is the form's own, which has arrived without an
 * answer, its new rows are there already: sent again as they were, they would be added once more.
 */
export function inPlaceOf(stored: Written, written: Written, isOwn: boolean): Written {
  const lines = matched(written.lines, written.removedLines, stored.lines, isOwn);
  const payments = matched(written.payments, written.removedPayments, stored.payments, isOwn);
  return {
    ...written,
    lines: lines.rows,
    removedLines: lines.removed,
    payments: payments.rows,
    removedPayments: payments.removed,
  };
}
