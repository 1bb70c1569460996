/*
 * Pins down three rules of the vacation form: how a record becomes answers, which body is sent for
 * them, and what holds an announcement back. All of them run on plain objects, without rendering a
 * screen.
 */
import type { SellerDetails } from '@/core/records';

import { answersOf, blockedIn, vacationOf } from './rules';

const seller = (fields: object) =>
  ({ seller_id: 7, country_abbra_name: 'AU', mobile: '+61491570156', ...fields }) as SellerDetails;

// Just the number 1 counts as live, so a null flag reads as being on vacation. A zero date has to
// come out as an empty text.
test.each([
  ['live', { is_profile_active: 1, profile_reactive_date: '0000-00-00 00:00:00' }, false, ''],
  ['away', { is_profile_active: 0, profile_reactive_date: '2024-01-05 00:00:00' }, true, '2024-01-05'],
  ['never said', { is_profile_active: null, profile_reactive_date: null }, true, ''],
])('the form of a seller who is %s', (_, fields, onVacation, until) => {
  expect(answersOf(seller(fields))).toEqual({ onVacation, until, announcement: '' });
});

const away = { onVacation: true, until: '2024-01-05', announcement: '' };
const sent = { is_profile_active: 0, profile_reactive_date: '2024-01-05' };

// With nothing stored, '' still differs from null, so the empty announcement is sent. Ending a
// vacation leaves the announcement out, even a changed one.
test.each([
  ['the same announcement', { ...away, announcement: 'Back soon' }, {}, 'Back soon', sent],
  [
    'one that was put back',
    { ...away, announcement: 'Back soon' },
    { announcement: 'Back soon' },
    'Back soon',
    { ...sent, announcement: 'Back soon' },
  ],
  ['none where there never was one', away, {}, null, { ...sent, announcement: '' }],
  [
    'the end of a vacation',
    { ...away, onVacation: false, announcement: 'New' },
    { announcement: 'New' },
    '',
    { is_profile_active: 1, profile_reactive_date: null },
  ],
])('what is sent with %s', (_, answers, changes, stored, body) => {
  expect(vacationOf(answers, changes, stored)).toEqual(body);
});

// An empty list means that a word blocks the text with no detail to name, whereas undefined lets
// it pass. Role 1 skips the check, but '1' doesn't.
test.each([
  ['', 2, undefined],
  ['Back soon, see quellary.com/mara', 2, undefined],
  ['I only take cash.', 2, []],
  ['See mara.com or 0491 570 156', 2, ['mara.com', '0491 570 156']],
  ['I only take cash.', 1, undefined],
  ['I only take cash.', '1', []],
])('"%s" by a seller of role %j', (text, seller_role, blocked) => {
  expect(blockedIn(text, seller({ seller_role }))).toEqual(blocked);
});
