import { emailOf, nameOf, stepsOf } from './rules';

test('a referred artist goes by what the seller has written, else by what they have', () => {
  const own = { full_name: null, first_name: 'Jo', email: 'jo@mail.test' };
  expect(
    [nameOf, emailOf].map((read) => read({ ...own, referral_first_name: '', referral_email: null })),
  ).toEqual(['Jo', 'jo@mail.test']);
  expect(nameOf({ ...own, referral_first_name: 'Jonas' })).toBe('Jonas');
});

test('each step is judged by itself', () => {
  const none = '0000-00-00 00:00:00';
  const day = '2023-09-04 10:00:00';
  const done = (artist: Parameters<typeof stepsOf>[0]) => stepsOf(artist).map((step) => step.done);
  expect(done({ referral_signup_date: none, referral_is_visible: 1 })).toEqual([true, false, true]);
  expect(done({ referral_signup_date: day, referral_activate_date: day, referral_is_visible: 0 })).toEqual([
    true,
    true,
    false,
  ]);
});
