import { openEntry } from './changes';
import { inPlaceOf } from './inPlaceOf';
import {
  contentOf,
  hasArrived,
  isOfAnother,
  isOlder,
  isSentFrom,
  isUnsaved,
  traceOf,
  versionOf,
  type Kept,
} from './unsaved';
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
      to: ' Weiss &amp;amp; Co',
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

const lift = row(0, 'Lift', '100.00');
const more: Written = { ...saved, lines: [...saved.lines, lift] };
const another = { ...saved, lines: [row(8, 'Door', '640.00')], payments: [row(9, 'Deposit', '640.00')] };
const arrived: Written = { ...saved, lines: [...saved.lines, row(7, 'Lift', '100.00')] };

test.each<[string, Written, Written | undefined, boolean, boolean]>([
  ['a change that is there', more, arrived, true, true],
  ['a draft that the client has by now', saved, saved, true, true],
  ['what they were to get once more as it was', saved, saved, false, false],
])('a lost answer to %s', (_, sent, now, wasDraft, isThere) => {
  const before = { ...saved, isDraft: wasDraft };
  expect(hasArrived(traceOf(sent, 1, before, true), now)).toBe(isThere);
});

test.each<[string, Omit<Kept, 'known'>, Written[], Written | undefined, boolean]>([
  ['nothing', { written: saved }, [saved], saved, false],
  ['nothing, and changed elsewhere', { written: saved }, [saved], arrived, false],
  ['a price that is being typed', { written: { ...saved, entry: { item: 'Li' } } }, [saved], saved, true],
  ['one that is being looked at', { written: openEntry(saved, paint.key) }, [saved], saved, false],
  ['a change', { written: more }, [saved], saved, true],
  ['a change of what has changed elsewhere', { written: more }, [saved], { ...saved, to: 'Weiss' }, true],
  ['a change that was sent, and has not arrived', { written: more }, [saved, more], saved, true],
  ['a change that has arrived', { written: more }, [saved, more], arrived, false],
  ['what was written on since', { written: { ...more, to: 'Weiss' } }, [saved, more], arrived, true],
  ['a new one that has not arrived', { written: more }, [saved, more], undefined, true],
])('what is kept is unsaved: %s', (_, kept, known, stored, isLeft) =>
  expect(isUnsaved({ ...kept, known: known.map(versionOf) }, stored)).toBe(isLeft),
);

const changed = { ...saved, to: 'Weiss' };

test.each<[string, Partial<Kept>, Written, boolean]>([
  ['still as it was', {}, saved, false],
  ['sent from here, without an answer', { known: [saved, more].map(versionOf) }, arrived, false],
  ['changed elsewhere', {}, changed, true],
  ['changed elsewhere, of which the seller knows', { replaces: versionOf(changed) }, changed, true],
  [
    'and still so after a save in its place has failed',
    { known: [changed, more].map(versionOf), replaces: versionOf(changed) },
    changed,
    true,
  ],
])('what the server has is newer: %s', (_, kept, stored, isNewer) =>
  expect(isOlder({ written: more, known: [versionOf(saved)], ...kept }, stored)).toBe(isNewer),
);

test('what has arrived of a new document without an answer is told from what others have made', () => {
  const blank: Written = { ...saved, lines: [], payments: [] };
  const kept = { written: more, known: [blank, saved].map(versionOf), number: 1 };
  expect([saved, { ...saved, isDraft: true }, changed, blank].map((its) => isSentFrom(kept, its))).toEqual([
    true,
    true,
    false,
    false,
  ]);
});

test('what was written of a deleted document isn’t taken for changes of the next with its number', () => {
  const kept = { written: more, known: [versionOf(saved)] };
  expect([another, changed].map((stored) => isOfAnother(kept, stored))).toEqual([true, false]);
});

test('what a lost save has added is changed by the next one; what others have added is replaced', () => {
  const idsOf = ({ lines }: Written) => lines.map(({ record }) => record.invoice_detail_id || undefined);
  expect(idsOf(inPlaceOf(saved, more, false))).toEqual([1, 2, undefined]);

  const next = inPlaceOf(arrived, { ...more, lines: [...more.lines, row(0, 'Tape', '5.00')] }, true);
  expect(idsOf(next)).toEqual([1, 2, 7, undefined]);
  expect(next.removedLines).toEqual([]);

  const theirs = { ...saved, lines: [paint, row(8, 'Scaffold', '50.00')] };
  const replaced = inPlaceOf(theirs, more, false);
  expect(idsOf(replaced)).toEqual([undefined, 2, undefined]);
  expect(replaced.removedLines).toEqual([{ invoice_detail_id: 8, is_deleted: 1 }]);
});
