import { isEmailAddress } from './emailAddress';

test.each([
  [' Mara.Lindqvist+art@Studio-9.Example.COM ', true],
  ['"mara lindqvist"@example.com', true],
  ['mara@[10.0.0.999]', true],
  ['mära@example.com', true],
  ['', false],
  ['mara@example', false],
  ['mara@example.c', false],
  ['mara@example.com2', false],
  ['mara@exa_mple.com', false],
  ['.mara@example.com', false],
  ['mara..l@example.com', false],
  ['mara@@example.com', false],
  ['mara l@example.com', false],
  ['mara@example.com, theo@example.com', false],
  ['mara@example.com\nbcc', false],
])('%j can be an e-mail address: %s', (typed, expected) => {
  expect(isEmailAddress(typed)).toBe(expected);
});

test('a long line of text is answered at once', () => {
  const start = Date.now();
  isEmailAddress(`${'a.'.repeat(20000)}!@${'a-'.repeat(20000)}`);
  expect(Date.now() - start).toBeLessThan(500);
});
