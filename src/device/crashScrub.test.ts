/*
 * Checks that scrubbing removes secrets from single texts and whole events, yet leaves enough to
 * understand the failure.
 */
import { scrubBreadcrumb, scrubEvent, scrubText } from './crashScrub';

// The password holds a comma, so its quoted value must go as a whole. The card has 16 digits,
// within the 13 to 19 that are hidden; 123456 and the date are too short and stay.
test.each([
  ['GET https://api.test/orders?token=abc#top failed', 'GET https://api.test/orders failed'],
  ['Authorization: Bearer eyJ.abc-1', 'Authorization: Bearer ***'],
  ['{"email":"a@b.test","password":"open, sesame"}', '{"email":"a@b.test","password":***}'],
  ['card 4242 4242 4242 4242 was refused', 'card *** was refused'],
  [
    'Unexpected token, "Hi "Bob", my wall"... is not valid JSON',
    'Unexpected token, ***... is not valid JSON',
  ],
  ['order 123456 of 2024-05-01 has no offer', 'order 123456 of 2024-05-01 has no offer'],
])('%s', (text, clean) => {
  expect(scrubText(text)).toBe(clean);
});

test('a report keeps what went wrong and where, but nothing that was sent', () => {
  const event = scrubEvent({
    request: { headers: { Authorization: 'Bearer abc' }, data: 'secret-1' },
    extra: { __serialized__: { token: 'secret-2' } },
    exception: { values: [{ type: 'TypeError', value: 'undefined is not a function' }] },
    breadcrumbs: [
      { category: 'console', message: 'secret-3' },
      {
        category: 'xhr',
        data: { url: 'https://api.test/card?number=secret-4', status_code: 500, body: 'secret-5' },
      },
    ],
  });
  // Request and extra are dropped whole, the console breadcrumb is filtered out, and the xhr one
  // loses its body and the query of its address.
  expect(JSON.stringify(event)).not.toMatch(/secret|abc/);
  expect(event.exception?.values?.[0]).toEqual({ type: 'TypeError', value: 'undefined is not a function' });
  expect(event.breadcrumbs).toEqual([
    scrubBreadcrumb({ category: 'xhr', data: { url: 'https://api.test/card', status_code: 500 } }),
  ]);
});
