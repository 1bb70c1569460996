import { contentOf, isUnsaved, rowText, versionOf, type Kept } from './unsaved';
import type { Written } from './written';

const row = (invoice_detail_id: number, item: string, amount: string) => ({
  key: invoice_detail_id,
  item,
  amount,
  amountPercentage: 0,
  record: { invoice_detail_id },
});

const saved: Written = {
  to: 'Weiss & Co',
  currency: 'AUD',
  isGstRegistered: true,
  isDraft: false,
  lines: [row(1, "The café's wall", '600.00'), row(2, 'Paint\nand tape', '40.00')],
  payments: [row(3, 'Deposit', '640.00')],
  removedLines: [],
  removedPayments: [],
};
const [wall, paint] = saved.lines;

test.each<[string, Partial<Written>, boolean]>([
  [
    'in the server’s own way of writing',
    {
      to: ' Weiss &amp; Co',
      lines: [
        { ...paint, item: 'Paint<br />\r\nand  tape ' },
        { ...wall, item: 'The café&#039;s wall' },
      ],
    },
    true,
  ],
  ['with other ids', { payments: [row(9, 'Deposit', '640.00')] }, true],
  ['without a row', { lines: [wall] }, false],
  ['with one row twice', { lines: [wall, paint, paint] }, false],
  ['with another text', { lines: [{ ...wall, item: 'The cafés wall' }, paint] }, false],
  ['with another amount', { payments: [row(3, 'Deposit', '640.01')] }, false],
  ['for somebody else', { to: 'Weiss' }, false],
  ['in another currency', { currency: 'USD' }, false],
  ['with another GST answer', { isGstRegistered: false }, false],
  ['as a draft', { isDraft: true }, false],
])('a document that is there %s', (_, changes, hasArrived) => {
  expect(contentOf({ ...saved, ...changes }) === contentOf(saved)).toBe(hasArrived);
});

describe('what was kept', () => {
  const more: Written = { ...saved, lines: [...saved.lines, row(0, 'Lift', '100.00')] };
  const arrived: Written = { ...saved, lines: [...saved.lines, row(7, 'Lift', '100.00')] };
  const on: Written = { ...more, to: 'Weiss', sent: rowText(more) };
  const version = versionOf(saved);

  test.each<[string, Kept, Written[], boolean]>([
    ['a new one like another', { written: saved }, [saved], true],
    ['a new one that was sent, and has not arrived', { written: more, isSent: true }, [saved], true],
    ['a new one that has arrived', { written: more, isSent: true }, [saved, arrived], false],
    ['a change', { written: more, version }, [saved], true],
    ['a change that was sent, and has not arrived', { written: on, isSent: true, version }, [saved], true],
    ['a change that has arrived', { written: more, isSent: true, version }, [arrived], false],
    ['what was written on since', { written: on, version }, [arrived], true],
    ['a change of what has changed elsewhere', { written: more, version }, [arrived], false],
    ['a change of what is gone', { written: more, version }, [], false],
  ])('%s', (_, kept, stored, isLeft) => expect(isUnsaved(kept, stored)).toBe(isLeft));
});
