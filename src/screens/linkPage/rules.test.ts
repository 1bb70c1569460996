import type { LinkvaleLink } from '@/core/records';
import { readStyle, writeStyle } from '@/domain/pageStyle';

import { holds, nextPlace, pageOf, refusedSigns, sorted, takesAddress, withPlainHost } from './rules';

const row = (id: number, fields: Partial<LinkvaleLink> = {}): LinkvaleLink => ({
  id,
  type: 'link',
  sequence_id: id,
  ...fields,
});
const account = row(9, { type: 'account', sequence_id: 0, slug: 'mara' });
const reply = (data: object, status = 200) => ({ status, data });
const ids = (rows?: LinkvaleLink[]) => rows?.map(({ id }) => id);

test('a page is read from its rows, whatever their order', () => {
  const read = pageOf(reply({ success: true, result: [row(2, { sequence_id: 10 }), row(1), account] }));
  expect(read).toEqual({ slug: 'mara', account, rows: [row(1), row(2, { sequence_id: 10 })] });
  expect(pageOf(reply({ success: true, result: [row(1)] }))).toMatchObject({ slug: '', account: undefined });
});

test('no page yet is something else than a page that could not be read', () => {
  const none = { rows: [], slug: '' };
  expect(pageOf(reply({ success: false }))).toEqual(none);
  expect(pageOf(reply({ success: false }), { rows: [], slug: 'mara' })).toBeUndefined();
  for (const unclear of [
    undefined,
    reply({ success: false }, 502),
    reply({}),
    reply({ success: true, result: '' }),
  ]) {
    expect(pageOf(unclear)).toBeUndefined();
  }
});

test.each<[number, Partial<LinkvaleLink>, boolean]>([
  [9, { bio: 'Walls' }, true],
  [9, { bio: 'Murals' }, false],
  [9, { instagram: '' }, true],
  [1, { title: '2024', slug: 'mara', is_visible: 0 }, true],
  [1, { title: '2024', is_visible: 1 }, false],
  [2, { instagram: '' }, false],
])('whether row %d has %j: %s', (id, changes, arrived) => {
  const rows = [row(1, { title: '2024', is_visible: 0 })];
  const page = { slug: 'mara', rows, account: { ...account, bio: 'Walls', instagram: null } };
  expect(holds(page, id, changes)).toBe(arrived);
});

test('rows are numbered so that a new one comes last', () => {
  expect(nextPlace([])).toBe(1);
  expect(nextPlace([row(1), row(3)])).toBe(4);
  expect(nextPlace([row(1, { sequence_id: 0 }), row(2, { sequence_id: 0 })])).toBe(3);
  const after = sorted([row(1), row(2), row(3, { title: 'Shop' }), row(4)], [3, 1, 2]);
  expect(ids(after)).toEqual([3, 1, 2, 4]);
  expect(after[0]).toEqual(row(3, { title: 'Shop', sequence_id: 1 }));
});

test.each([
  ['example.com', true],
  ['https://Shop.example.co.uk/item_1', true],
  ['example.photography', true],
  ['example.com/', true],
  ['example.com/page?x=1', false],
  ['example.com/@me', false],
  ['example.com:80', false],
  ['HTTPS://example.com', false],
  ['example', false],
  ['.com', false],
  ['my_shop.com', false],
  ['192.168.0.1', false],
  [' example.com', false],
])('a link to "%s": %s', (address, taken) => {
  expect(takesAddress(address)).toBe(taken);
});

test('a long text in the place of an address is refused at once', () => {
  const begun = Date.now();
  expect(takesAddress(`${'a.1'.repeat(50_000)}!`)).toBe(false);
  expect(Date.now() - begun).toBeLessThan(500);
});

test('a link keeps its path as typed', () => {
  expect(withPlainHost('https://Youtu.BE/dQw4w9')).toBe('https://youtu.be/dQw4w9');
  expect(withPlainHost('Example.com')).toBe('example.com');
});

test('a handle names each sign that it cannot have', () => {
  expect(refusedSigns('a.b.c')).toEqual(['.', '.']);
  expect(refusedSigns('Mära_l-1&')).toEqual([]);
  expect(new Set(refusedSigns('#.`/\'!\\"|,:;+*@(?^)<=$>[~{]%}')).size).toBe(29);
});

test('a style that lacks something is filled up, and written whole', () => {
  const plain = readStyle(null);
  expect(plain.background_hex).toBe('#eef067');
  for (const odd of ['', '[]', 'null', '{', '[{"background_hex":""}]', '[5]'])
    expect(readStyle(odd)).toEqual(plain);
  expect(writeStyle(readStyle('[{"background_type":"gradient-down"}]'))).toBe(
    '[{"background_type":"gradient-down","background_hex":"#eef067","button_background_hex":"#000","button_font_hex":"#fff"}]',
  );
});
