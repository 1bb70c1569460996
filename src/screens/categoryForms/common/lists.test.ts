import { ticksIn, withSpecialities, withTicks } from './lists';

const offered = ['12', '14', '90'];

test.each<[string | null, string[], string, string]>([
  ['3,12,57', ['12'], '3,12,57', 'nothing has changed'],
  ['57,12,3', ['12'], '57,12,3', 'nothing has changed in a list of any order'],
  ['3,12,57', ['14'], '3,14,57', 'one takes the place of another'],
  ['100,12,5', ['12', '14'], '5,12,14,100', 'numbers, not texts, are sorted'],
  ['12,3,12', [], '3', 'a tick that was stored twice'],
  [null, ['14'], '14', 'the first of all'],
  ['', [], '', 'none, and none before'],
])('%s with the ticks %j is %s: %s', (list, ticked, expected, _) => {
  expect(withSpecialities(list, offered, ticked)).toBe(expected);
  // What other categories ticked meanwhile is theirs.
  expect(ticksIn(expected, offered).sort()).toEqual([...ticked].sort());
});

test('tags keep the order in which they were ticked', () =>
  expect(withTicks('204,2', ['204', '205', '201'], ['204', '205', '201'])).toBe('204,2,205,201'));

test('only what was toggled here is changed, whatever has become of the rest', () =>
  expect(withSpecialities('3,57', ['14', '57'], ['12', '14'])).toBe('3,14'));
