import { wrongAddress } from './rules';

const OWN = 'mara@example.com';

test.each([
  ['', '', 'Please Enter a valid email address'],
  ['new@example.com', 'new@example', 'Please Enter a valid email address'],
  ['new@example.com', 'New@example.com', 'Emails do not match'],
  [` ${OWN}`, OWN, 'New Email cannot be same as the old one'],
  [' new@example.com ', 'new@example.com', undefined],
  ['Mara@example.com', 'Mara@example.com', undefined],
])('"%s" and "%s" as the new address: %s', (typed, repeated, reason) => {
  expect(wrongAddress(typed, repeated, OWN)).toBe(reason);
});
