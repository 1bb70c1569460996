import { useEffect } from 'react';

import { lookBack, markKeptSaved } from '@/core/hooks';
import type { PortfolioImage } from '@/core/records';

import { addedAmong, newArtworkIn, type Added } from '../editor';

/**
 * The app may be ended before it hears that a new artwork has arrived. Once the category shows it, its words aren't
 * offered as unsaved: they would be added twice.
 */
export function useLateArtwork(category: number, artworks: PortfolioImage[] | undefined) {
  useEffect(() => {
    if (!artworks) return;
    const what = newArtworkIn(category);
    void lookBack<Added>(what, {
      hasArrived: async (added) => addedAmong(artworks, added) !== undefined,
      onArrival: ({ answers }) => markKeptSaved(what, answers),
    });
  }, [category, artworks]);
}
