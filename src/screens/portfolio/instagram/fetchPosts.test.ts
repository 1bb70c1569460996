import { ApiCall } from '@/core/api';

import { fetchPosts } from './fetchPosts';

const page = (count: number, next: boolean, after?: string) => ({
  status: 200,
  data: { success: true, result: { instaPhotos: Array(count).fill({}), next, paging: { after } } },
});
const failed = undefined;

test.each([
  ['three pages', [page(20, true, 'a'), page(20, true, 'b'), page(5, false)], 45, ['', 'a', 'b']],
  ['no new cursor', [page(20, true, 'a'), page(20, true, 'a')], 40, ['', 'a']],
  ['no cursor at all', [page(20, true)], 20, ['']],
  ['a page that failed', [page(20, true, 'a'), failed], 20, ['', 'a']],
  ['nothing but a failure', [failed], undefined, ['']],
])('posts are read to their end: %s', async (_, replies, count, cursors) => {
  const fetch = jest.spyOn(ApiCall, 'fetchInstaImages');
  for (const reply of replies) fetch.mockResolvedValueOnce(reply);
  const posts = await fetchPosts(7);
  expect(posts?.length).toBe(count);
  expect(fetch.mock.calls.map(([, { after }]) => after)).toEqual(cursors);
  fetch.mockReset();
});
