import { ApiCall, resultOf } from '@/core/api';
import { useLoad, type LoadState } from '@/core/hooks';

const byConcern: LoadState[] = ['failed', 'loading', 'there'];

/** How far the seller is on the way to the higher tiers. */
export function useFigures() {
  const levels = useLoad(async () => resultOf(await ApiCall.getTrackLevelsData(), {}));
  const counts = useLoad(async () => resultOf(await ApiCall.getDashboardKpiCount(), {}));

  const loadAgain = () => {
    for (const { state, reload } of [levels, counts]) if (state === 'failed') void reload();
  };
  const isEither = (state: LoadState) => levels.state === state || counts.state === state;
  return {
    levels: levels.data ?? {},
    counts: counts.data ?? {},
    /** Asks for what has failed. */
    loadAgain,
    /** Silver doesn't depend on how many orders there are. */
    silver: { state: levels.state, reload: loadAgain },
    gold: { state: byConcern.find(isEither) ?? 'there', reload: loadAgain },
  };
}

export type Figures = ReturnType<typeof useFigures>;
