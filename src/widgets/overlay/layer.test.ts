import { arrange, type Entry } from './layer';

const entry = (id: string, fields: Partial<Entry> = {}): Entry => ({
  id,
  node: null,
  onClose() {},
  ...fields,
});
const seen = (layer: { seen: readonly Entry[] }) => layer.seen.map(({ id }) => id).join(' ');

test.each([
  ['overlays of other screens wait', [entry('a', { owner: 'one' }), entry('b', { owner: 'two' })], 'a'],
  [
    'one that was opened over another screen is seen there too',
    [entry('a', { owner: 'two', over: 'one' }), entry('b', { owner: 'two', over: 'three' })],
    'a',
  ],
  [
    'a dialog that opens by itself waits for an open one',
    [entry('form'), entry('tip', { queue: 'quiz' })],
    'form',
  ],
  [
    'of several waiting the first in the list comes first',
    [entry('tip', { queue: 'notificationsOff' }), entry('quiz', { queue: 'quiz' })],
    'quiz',
  ],
  ['offline stands above all', [entry('offline', { onTop: true }), entry('form')], 'form offline'],
])('%s', (_, entries, expected) => {
  expect(seen(arrange({ entries, screen: 'one' }))).toBe(expected);
});

test('a self-opened dialog keeps its place when a more important one comes, and stays below what it opens', () => {
  const first = arrange({ entries: [entry('tip', { queue: 'notificationsOff' })] });
  const more = [...first.entries, entry('quiz', { queue: 'quiz' }), entry('question')];
  const then = arrange({ ...first, entries: more });
  expect(seen(then)).toBe('tip question');
  expect(seen(arrange({ ...then, entries: more.slice(1, 2) }))).toBe('quiz');
});

test('a waiting dialog begins when it is seen, and goes on while another screen hides it', () => {
  const entries = [
    entry('form', { owner: 'one' }),
    entry('tip', { owner: 'one', queue: 'notificationsOff' }),
  ];
  const first = arrange({ entries, screen: 'one' });
  expect(first.begun).toEqual(['form']);
  expect(arrange({ ...first, screen: 'two' }).begun).toEqual(['form']);
  expect(arrange({ ...first, entries: entries.slice(1) }).begun).toEqual(['tip']);
});
