import { ApiCall, resultOf, saysNone, type Response, type ServerReply } from '@/core/api';
import { useLoad, type LoadState } from '@/core/hooks';

const byConcern: LoadState[] = ['failed', 'loading', 'there'];

/** Refused, there are none yet. */
const figuresOf = <Figures>(reply: Response<ServerReply<Figures>> | undefined) =>
  saysNone(reply) ? ({} as Partial<Figures>) : resultOf(reply);

/** How far the seller is on the way to the higher tiers. */
export function useFigures() {
  const levels = useLoad(async () => figuresOf(await ApiCall.getTrackLevelsData()));
  const counts = useLoad(async () => figuresOf(await ApiCall.getDashboardKpiCount()));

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
