import { ApiCall, type Id } from '@/core/api';
import type { InstagramPost } from '@/core/records';

const PAGE = 20;

/** All posts, or as many as could be read; nothing when there was no answer at all. */
export async function fetchPosts(sellerId: Id) {
  const posts: InstagramPost[] = [];
  const seen = new Set<string>();
  for (let after = ''; !seen.has(after);) {
    seen.add(after);
    const reply = await ApiCall.fetchInstaImages(sellerId, { before: '', after, limit: PAGE });
    if (!reply?.data?.success) return posts.length ? posts : undefined;
    const { instaPhotos, next, paging } = reply.data.result || {};
    if (!instaPhotos?.length) return posts;
    posts.push(...instaPhotos);
    // Without a new place to go on from, the first page would come again and again.
    if (next === false || !paging?.after) return posts;
    after = paging.after;
  }
  return posts;
}
