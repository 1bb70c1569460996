import { useEffect } from 'react';

import { forgetSaved, lookBack } from '@/core/hooks';
import type { PortfolioImage } from '@/core/records';

import { isSending } from '../changes';
import { addedAmong, newArtworkIn, tellUnfinished, type Added } from '../editor';

/**
 * The app may be ended before it hears that a new artwork has arrived. Once the category shows it, its words aren't
 * offered as unsaved: they would be added twice. The seller is told of pictures that were still to follow.
 */
export function useLateArtwork(category: number, artworks: PortfolioImage[] | undefined) {
  useEffect(() => {
    if (!artworks) return;
    if (!isSending()) void tellUnfinished(artworks);
    const what = newArtworkIn(category);
    void lookBack<Added>(what, {
      hasArrived: async (added) => addedAmong(artworks, added) !== undefined,
      onArrival: ({ answers }) => forgetSaved(what, answers),
    });
  }, [category, artworks]);
}
