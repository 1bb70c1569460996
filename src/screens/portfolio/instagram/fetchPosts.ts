import { ApiCall, resultOf, yieldsTo, type Id } from '@/core/api';
import type { Found, StepsRun } from '@/core/hooks';
import type { InstagramPost } from '@/core/records';

const PAGE = 20;

export interface Facts {
  posts: InstagramPost[];
}

/** All posts, or as many as can be read, shown page by page. */
export async function fetchPosts(sellerId: Id, { goesOn, known, tell }: StepsRun<Facts>): Promise<Found> {
  let posts: InstagramPost[] = [];
  const seen = new Set<string>();
  for (let after = ''; !seen.has(after);) {
    seen.add(after);
    const reply = await ApiCall.fetchInstaImages(sellerId, { before: '', after, limit: PAGE });
    const page = resultOf(reply, {});
    if (!page || yieldsTo(page, known().posts)) return posts.length ? 'there' : 'failed';
    const { instaPhotos, next, paging } = page;
    posts = [...posts, ...(instaPhotos ?? [])];
    tell({ posts });
    // Without a new place to go on from, the first page would come again and again.
    if (!goesOn() || !instaPhotos?.length || next === false || !paging?.after) return 'there';
    after = paging.after;
  }
  return 'there';
}
