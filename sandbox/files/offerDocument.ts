/*
 * Finds the row that a document's name points to and lays it out as a one-page PDF. The rows of
 * offers, quotes and invoices are first brought to one shape, so the layout is written once. Items
 * and payments go through the same line builder.
 */
import type { ServerText } from '../../src/core/records';
import type { Data } from '../data';
import { totals, type DocumentRow } from '../data/documents';
import { written } from '../money';

import { pdf } from './pdf';

/**
 * Deleted parts stay in the data but are left off the paper.
 */
const lines = (currency: ServerText | undefined, parts: DocumentRow[]) =>
  parts
    .filter(({ is_deleted }) => !is_deleted)
    .map(({ item, amount }) => `${item}: ${currency} ${written(amount)}`);

/** The paper of an offer, quote or invoice as it stands now; the name tells which, as in "invoice_5004-1". */
export function offerDocument(data: Data, name: string) {
  // "invoice_5004-1" gives the kind "invoice", order 5004 and count 1. A name of another form
  // leaves all three undefined; Number then yields NaN, which equals no row's number.
  const [, kind, order, count] = /^(offer|quote|invoice)_(\d+)-(\d+)$/.exec(name) ?? [];
  const isIt = (row: { order_id: number }, number: number) =>
    row.order_id === Number(order) && number === Number(count);
  const offer = data.offers.find((row) => isIt(row, row.offer_count));
  const quote = data.quotes.find((row) => isIt(row, row.quote_count));
  const invoice = data.invoices.find((row) => isIt(row, row.invoice_count));
  const found = offer
    ? { row: offer, to: offer.offer_to, items: offer.offer_items, parts: offer.offer_deposits }
    : kind === 'quote' && quote
      ? { row: quote, to: quote.quote_to, items: quote.quote_items, parts: quote.quote_deposits }
      : invoice && {
          row: invoice,
          to: invoice.invoice_to,
          items: invoice.invoice_items,
          parts: invoice.invoice_deposits,
        };
  // The file route turns undefined into not found.
  if (!kind || !found) return undefined;
  const { row, to, items, parts } = found;
  return pdf([
    `${kind[0].toUpperCase()}${kind.slice(1)} ${order}-${count}`,
    `To: ${to}`,
    '',
    ...lines(row.currency, items),
    '',
    `Total: ${row.currency} ${written(totals(row, items).total)}`,
    '',
    'Payments',
    ...lines(row.currency, parts),
  ]);
}
