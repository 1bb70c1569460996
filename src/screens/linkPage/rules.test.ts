/*
 * Checks the link page's rules as plain functions: hand-made rows, replies and typed texts go in,
 * and what comes back is compared, with no rendering and no server. The first tests follow a reply
 * into a page, then ask whether a change can be found on it and how its rows are numbered. The
 * later ones cover what a seller types, namely links and handles, and how a stored style is read
 * and written back. No test changes the rows at the top, so the order of the tests doesn't matter.
 */
import type { LinkvaleLink } from '@/core/records';
import { readStyle, writeStyle } from '@/domain/pageStyle';

import { addressIn, holds, nextPlace, pageOf, refusedSigns, sorted } from './rules';

/**
 * The place on the page equals the id unless `fields` says otherwise, since they are spread last.
 * So `row(1), row(3)` already makes a list with a gap.
 */
const row = (id: number, fields: Partial<LinkvaleLink> = {}): LinkvaleLink => ({
  id,
  type: 'link',
  sequence_id: id,
  ...fields,
});
/**
 * Its place 0 sorts it before the links, and its id 9 is used by no other row here, so a lookup by
 * id can't mix them up.
 */
const account = row(9, { type: 'account', sequence_id: 0, slug: 'mara' });
const reply = (data: object, status = 200) => ({ status, data });
const ids = (rows?: LinkvaleLink[]) => rows?.map(({ id }) => id);

// The rows arrive with places 10, 1 and 0. They come out by place, with the account taken from
// among them and its handle lifted to the page.
test('a page is read from its rows, whatever their order', () => {
  const read = pageOf(reply({ success: true, result: [row(2, { sequence_id: 10 }), row(1), account] }));
  expect(read).toEqual({ slug: 'mara', account, rows: [row(1), row(2, { sequence_id: 10 })] });
  // Rows without an account still make a page; its handle is then the empty text, not undefined.
  expect(pageOf(reply({ success: true, result: [row(1)] }))).toMatchObject({ slug: '', account: undefined });
});

test('no page yet is something else than a page that could not be read', () => {
  const none = reply({ success: false, message: 'There is no link page yet' });
  expect(pageOf(none)).toEqual({ rows: [], slug: '' });
  // The same refusal counts as a failure once a handle is known. Otherwise a passing error would
  // show a seller with a page an empty one.
  expect(pageOf(none, { rows: [], slug: 'mara' })).toBeUndefined();
  // None of these says clearly that there is no page, so each must give undefined rather than an
  // empty page, which would look like a true answer.
  for (const unclear of [
    undefined,
    reply({ success: false, message: 'Something went wrong' }),
    reply({ success: false }, 502),
    reply({}),
    reply({ success: true, result: '' }),
  ]) {
    expect(pageOf(unclear)).toBeUndefined();
  }
});

// Nothing stored equals an empty text, so `instagram: ''` has arrived where null came back. The
// handle is compared with that of the page, as row 1 has none of its own. Id 2 isn't on the page:
// its empty text would match, yet a missing row never counts as arrived.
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
  // The next place is one more than the larger of the row count and the highest place. That gives
  // 1 for no rows, 4 for places 1 and 3, and 3 for two rows that both stand at 0, where the count
  // decides.
  expect(nextPlace([])).toBe(1);
  expect(nextPlace([row(1), row(3)])).toBe(4);
  expect(nextPlace([row(1, { sequence_id: 0 }), row(2, { sequence_id: 0 })])).toBe(3);
  // Row 4 is missing from the order, as if added since. It gets the place `order.length`, here 3,
  // behind the places 0 to 2 of the others.
  const after = sorted([row(1), row(2), row(3, { title: 'Shop' }), row(4)], [3, 1, 2]);
  expect(ids(after)).toEqual([3, 1, 2, 4]);
  // Only the number is new: row 3 moves from place 3 to 1 and keeps its title.
  expect(after[0]).toEqual(row(3, { title: 'Shop', sequence_id: 1 }));
});

// Real shapes of shared links, with brackets, percent signs, accents, ports and `@` behind the
// host. A sign dropped from the pattern in the rules would refuse some of them.
test.each([
  'example.com',
  'https://shop.example.co.uk/item_1',
  'example.photography',
  'example.com:8080/',
  'youtube.com/watch?v=dQw4w9WgXcQ',
  'https://youtu.be/dQw4w9WgXcQ?si=Ab-12_xY',
  'https://www.youtube.com/@MaraPaints',
  'https://www.instagram.com/mara.paints?igsh=MWx6cGQ0dnR0aA==',
  'https://www.instagram.com/p/C9xY_zAbCdE/?img_index=1',
  'tiktok.com/@mara',
  'https://vm.tiktok.com/ZGeAbC123/',
  'https://www.facebook.com/share/1AbCdEfGh/?mibextid=wwXIfr',
  'https://www.facebook.com/profile.php?id=100012345678901',
  'https://x.com/mara/status/1790000000000000000?s=46&t=aBc',
  'https://www.threads.net/@mara/post/C7abc?xmt=AQG',
  'https://pin.it/3AbCdEf',
  'https://www.etsy.com/au/listing/1234/fox-print?ref=shop_home_active_1&frs=1',
  'https://open.spotify.com/episode/4rOoJ6?si=0a1b2c',
  'https://wa.me/61491570156?text=Hi%20Mara%2C%20is%20it%20free%3F',
  'https://maps.app.goo.gl/aBcD1234EfGh5678',
  'https://www.google.com/maps/place/Hosier+Ln/@-37.8166,144.9692,17z/data=!3m1!4b1?entry=ttu',
  'https://www.behance.net/gallery/1/Wall-(2024)',
  'https://de.wikipedia.org/wiki/Stra%C3%9Fenkunst#Geschichte',
  'https://docs.google.com/forms/d/e/1FAIpQ/viewform?usp=sf_link',
  'https://calendly.com/mara/30min?month=2026-12',
  'https://www.linkedin.com/in/mara-l-1234?utm_source=share&utm_medium=member_ios',
  'https://linktr.ee/mara',
  'https://mara.myshopify.com/products/print?variant=42&_pos=1',
  'https://vimeo.com/123456789/ab12cd34ef?share=copy',
  'https://www.amazon.com.au/dp/B0ABC?th=1&psc=1',
])('the page takes %s as it is, with blanks around it, too', (link) => {
  expect(addressIn(link)).toBe(link);
  expect(addressIn(` ${link}\n`)).toBe(link);
});

// The pattern splits a link into its start, which is scheme, host and port, and the rest. Only the
// start is made small: `Example.COM:80#Top` keeps `#Top`, and `Youtu.be?v=AbC` keeps its `AbC`.
test.each([
  ['https://Youtu.BE/dQw4w9', 'https://youtu.be/dQw4w9'],
  ['Youtu.be?v=AbC', 'youtu.be?v=AbC'],
  ['Example.COM:80#Top', 'example.com:80#Top'],
  // Keyboards of phones begin with a capital.
  ['Https://mara.art/Walls', 'https://mara.art/Walls'],
  ['Look at this print! https://pin.it/3AbCdEf', 'https://pin.it/3AbCdEf'],
  ['Https://Müller-Kunst.ch/Über', 'https://müller-kunst.ch/Über'],
])('of %s only the host is written small', (typed, link) => expect(addressIn(typed)).toBe(link));

// The host needs a letter or digit, a dot and two plain letters, which `wall...`, `.com` and bare
// IP addresses lack. An `@` may stand only behind `/`, `?` or `#`, and a port holds digits only,
// so nobody can put a familiar host in front of another one.
test.each([
  ...[
    'wall',
    'wall...',
    '.com',
    'my_shop.com',
    'example.com and more',
    'https://example.com/my walls',
    '192.168.0.1',
    'http://10.0.0.1:80/a.html',
  ],
  ...['mara@example.com', 'https://bank.com@example.com', 'example.com:pass@evil.com', 'example.com:port'],
  ...['ftp://example.com', 'javascript:alert(1)//example.com', 'mailto:m@example.com'],
  ...['example.com/"><script>', 'example.com\\@evil.com'],
])('the page doesn’t take %s', (typed) => expect(addressIn(typed)).toBeUndefined());

// The closing quotation mark fits nowhere in a link, so the match fails only at the very end,
// after up to 150,000 signs. A pattern that could split the repeated part in many ways would then
// try them all and run far beyond half a second.
test.each(['a.1', 'a.aa', 'a:1', '/?', 'a '])('a long text of "%s" is refused at once', (part) => {
  const begun = Date.now();
  expect(addressIn(`${part.repeat(50_000)}"`)).toBeUndefined();
  expect(Date.now() - begun).toBeLessThan(500);
});

// Repeated signs are listed as often as they occur, hence two dots. Accents, `_`, `-` and `&`
// pass. The set in the last line proves that all 29 different signs are caught.
test('a handle names each sign that it cannot have', () => {
  expect(refusedSigns('a.b.c')).toEqual(['.', '.']);
  expect(refusedSigns('Mära_l-1&')).toEqual([]);
  expect(new Set(refusedSigns('#.`/\'!\\"|,:;+*@(?^)<=$>[~{]%}')).size).toBe(29);
});

// Whatever can't be read as a style gives the same defaults as null, and so does an empty colour.
test('a style that lacks something is filled up, and written whole', () => {
  const plain = readStyle(null);
  expect(plain.background_hex).toBe('#eef067');
  for (const odd of ['', '[]', 'null', '{', '[{"background_hex":""}]', '[5]'])
    expect(readStyle(odd)).toEqual(plain);
  // Compared as text, so the order of the keys counts, too. The one given value stays, and the
  // other three are filled in.
  expect(writeStyle(readStyle('[{"background_type":"gradient-down"}]'))).toBe(
    '[{"background_type":"gradient-down","background_hex":"#eef067","button_background_hex":"#000","button_font_hex":"#fff"}]',
  );
});
