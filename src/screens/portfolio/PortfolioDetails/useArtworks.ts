import { useEffect, useEffectEvent } from 'react';

import { useLoadSteps } from '@/core/hooks';
import type { PortfolioImage } from '@/core/records';
import { refreshImageCounts, refreshServiceData } from '@/core/refresh';
import { actions, useStore } from '@/core/store';

import { fetchArtworks } from '../fetchArtworks';

/** The artworks of a category, newly loaded whenever one has been added or changed. */
export function useArtworks(category: number) {
  const { data, state, refreshing, tell, refresh, reload } = useLoadSteps<{
    artworks: PortfolioImage[] | undefined;
  }>(
    async ({ known, tell: show }) => {
      let isGrowing = false;
      const artworks = await fetchArtworks(category, (some) => {
        // What is there stays whole until all of the new list is known.
        isGrowing ||= !known().artworks;
        if (isGrowing) show({ artworks: some });
      });
      if (!artworks) return 'failed';
      show({ artworks });
      return artworks.length ? 'there' : 'empty';
    },
    { onFocus: true },
  );

  const reloadAll = () => Promise.all([reload(), refreshImageCounts(), refreshServiceData()]);

  const asked = useStore((its) => its.reloadCategoryPortfolio);
  const renew = useEffectEvent(() => {
    actions.reloadCategoryPortfolio(false);
    // The old list would look as if nothing had been saved.
    tell({ artworks: undefined });
    void Promise.all([refresh(), refreshImageCounts(), refreshServiceData()]);
  });
  useEffect(() => {
    if (asked) renew();
  }, [asked]);

  return {
    artworks: data.artworks,
    /** Only some of them are there. */
    isCut: data.artworks !== undefined && state === 'failed',
    state: refreshing || state === 'loading' ? ('loading' as const) : ('failed' as const),
    reload,
    reloadAll,
    /** Takes one off the screen at once; a list that had been asked for before doesn't bring it back. */
    remove: (id: number) =>
      tell(({ artworks }) => ({ artworks: artworks?.filter((artwork) => artwork.id !== id) })),
  };
}
