import { useEffect } from 'react';

import { useLateArrival } from '@/core/hooks';
import type { PortfolioImage } from '@/core/records';
import { CategoryId } from '@/domain/categories';

import { isSending } from '../changes';
import { addedAmong, newArtworkIn, tellIncomplete, tellUnfinished, type Added } from '../editor';
import { tellLost } from '../photographs';

/** Looks for what was on its way when the app was ended, and tells the seller of pictures that were still to follow. */
export function useLateArtwork(category: number, artworks: PortfolioImage[] | undefined) {
  useLateArrival<Added>(newArtworkIn(category), artworks, {
    isThere: (added) => !isSending() && addedAmong(artworks ?? [], added) !== undefined,
    onArrival: ({ answers, hasMore }) => hasMore && tellIncomplete(answers.title),
  });
  useEffect(() => {
    if (!artworks || isSending()) return;
    void tellUnfinished(artworks);
    if (category === CategoryId.photography) void tellLost(artworks);
  }, [category, artworks]);
}
