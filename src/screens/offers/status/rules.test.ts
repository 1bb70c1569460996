import { becomesQuoted, mayMove } from './rules';

const statuses = [1, 2, 3, 4, 5, 6, 7, 8];

test.each([
  ['New', 1, [2, 5, 8]],
  ['In Conversation', 2, [1, 5, 8]],
  ['Quoted', 3, [4, 5, 8]],
  ['Won', 4, [3, 5, 8]],
  ['Inactive', 5, [1, 2, 3, 4, 8]],
])('a lead moves to %s only from some statuses', (_, to, from) => {
  expect(statuses.filter((status) => mayMove(status, to))).toEqual(from);
});

test('an offer makes any lead a quoted one, unless it is won or completed', () => {
  expect(statuses.filter(becomesQuoted)).toEqual([1, 2, 5, 8]);
});
