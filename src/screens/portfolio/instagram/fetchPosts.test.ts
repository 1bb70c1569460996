import { ApiCall } from '@/core/api';

import { fetchPosts } from './fetchPosts';

const page = (count: number, next: boolean, after?: string) => ({
  status: 200,
  data: { success: true, result: { instaPhotos: Array(count).fill({}), next, paging: { after } } },
});
const failed = undefined;
const refused = { status: 404, data: { success: false } };

/** What the screen shows one after the other, and the places from which pages were asked for. */
async function load(
  replies: (ReturnType<typeof page> | typeof refused | undefined)[],
  closesAfter = Infinity,
) {
  const fetch = jest.spyOn(ApiCall, 'fetchInstaImages').mockReset();
  for (const reply of replies) fetch.mockResolvedValueOnce(reply);
  const shown: number[] = [];
  const found = await fetchPosts(7, {
    known: () => ({}),
    goesOn: () => shown.length < closesAfter,
    tell: ({ posts }) => void shown.push(posts!.length),
  });
  return { found, shown, cursors: fetch.mock.calls.map(([, { after }]) => after) };
}

test.each([
  ['three pages', [page(20, true, 'a'), page(20, true, 'b'), page(5, false)], [20, 40, 45], ['', 'a', 'b']],
  ['no new cursor', [page(20, true, 'a'), page(20, true, 'a')], [20, 40], ['', 'a']],
  ['no cursor at all', [page(20, true)], [20], ['']],
  ['a page that failed', [page(20, true, 'a'), failed], [20], ['', 'a']],
  ['nothing but a failure', [failed], [], ['']],
  ['none yet', [refused], [0], ['']],
])('posts are shown as they come, to their end: %s', async (_, replies, shown, cursors) => {
  expect(await load(replies)).toEqual({ found: shown.length ? 'there' : 'failed', shown, cursors });
});

test('a screen that has closed asks for no further page', async () => {
  const { cursors } = await load([page(20, true, 'a'), page(20, true, 'b')], 1);
  expect(cursors).toEqual(['']);
});
