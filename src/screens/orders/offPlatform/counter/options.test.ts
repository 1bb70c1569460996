import { deferredUntil, problemOf, type Answers } from './options';

const answers: Answers = { option: 'Cancelled', comment: 'No budget.', deferred: '2024-03-10', files: [] };
const missing = 'Please Fill in the mandatory fields';

test.each<[string, Partial<Answers>, string | undefined]>([
  ['no option', { option: undefined }, missing],
  ['no comment', { comment: '' }, missing],
  ['a blank', { comment: ' ' }, undefined],
  ['as long as it may be', { comment: 'a'.repeat(400) }, undefined],
  ['too long', { comment: 'a'.repeat(401) }, 'Comment cannot be more than 400 characters.'],
])('%s', (_, changes, problem) => {
  expect(problemOf({ ...answers, ...changes })).toBe(problem);
});

test.each([
  ['', '2024-03-08'],
  ['2024-03-07', '2024-03-08'],
  ['2024-03-10', '2024-03-10'],
])('a project for which "%s" is chosen is deferred until %s', (deferred, until) => {
  expect(deferredUntil({ ...answers, deferred }, new Date(2024, 2, 8, 12))).toBe(until);
});
