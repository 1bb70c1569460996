/*
 * Checks how `readAs` and `readJson` turn loosely typed answers into what a table says, and that
 * whatever doesn't fit is left alone or becomes undefined.
 */
import { amount, date, flag, number, readAs, readJson, text } from '.';

test.each([
  ['number', number, { '7': 7, '0': 0, '-1': -1, '15.00': 15, '': null }],
  // An id too long for a number would become another one, and "007" is a code.
  [
    'number',
    number,
    { '12 m': '12 m', '007': '007', '17841400000000000': '17841400000000000', '1e3': '1e3' },
  ],
  ['text', text, { '': '', '0412': '0412' }],
  ['amount', amount, { '12.50': '12.50', '': '' }],
  ['flag', flag, { '1': '1' }],
  ['date', date, { '': '' }],
])('a text where the table says %s', (_, field, cases) => {
  // Object keys are always strings, so each key stands for a value that came as text.
  for (const [came, its] of Object.entries(cases))
    expect(readAs({ field }, { field: came })).toEqual({ field: its });
});

test('what people write in digits comes as a number, and nothing stays what it was', () => {
  const table = { name: text, count: number };
  expect(readAs([table], [{ name: 2024, count: 1 }, { name: null, count: null }, {}])).toEqual([
    { name: '2024', count: 1 },
    { name: null, count: null },
    {},
  ]);
});

// An undefined list lets callers fall back with one check, whatever came instead.
test('a list is a list or missing, and fields that no table knows pass', () => {
  const table = { rows: [{ id: number }], place: { city: text } };
  for (const rows of ['', null, 3, {}]) expect(readAs(table, { rows }).rows).toBeUndefined();
  // The null row stays in its place, so rows keep their positions; unknown fields keep even digits
  // as text.
  const came = { rows: [{ id: '4' }, null], place: { city: 7, more: '8' }, other: '9' };
  expect(readAs(table, came)).toEqual({
    rows: [{ id: 4 }, null],
    place: { city: '7', more: '8' },
    other: '9',
  });
});

// '"[]"' is valid JSON but holds a text, not a list; an empty text is parsed as null.
test.each([
  ['[{"is_approved":"0"}]', [{ is_approved: 0 }]],
  ['{"is_approved":"0"}', undefined],
  ['[{', undefined],
  ['"[]"', undefined],
  ['', undefined],
  [null, undefined],
])('rows as JSON: %j', (json, rows) => expect(readJson([{ is_approved: number }], json)).toEqual(rows));
