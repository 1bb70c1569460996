import { yieldsTo } from '@/core/api';

import { useLoadSteps, type LoadOptions, type Run } from './useLoadSteps';

const isNothing = (data: unknown) => data === null || data === '' || (Array.isArray(data) && !data.length);

/**
 * Fetches what a screen shows, and keeps it. Nothing fetched means that it failed; an empty list, an empty
 * text and null are answers, too.
 *
 *     const reviews = useLoad(async () => rowsOf(await ApiCall.getReviews()), { onFocus: true });
 *
 * Give the whole to `ListScreen` or `NotThere`.
 */
export function useLoad<Data>(fetch: (run: Run) => Promise<Data | undefined>, options?: LoadOptions) {
  const { data, state, tell, ...rest } = useLoadSteps<{ fetched: Data }>(async (run) => {
    const fetched = await fetch(run);
    if (fetched === undefined || yieldsTo(fetched, run.known().fetched)) return 'failed';
    run.tell({ fetched });
    return 'there';
  }, options);
  const { fetched } = data;

  return {
    ...rest,
    data: fetched,
    state: state === 'there' && isNothing(fetched) ? 'empty' : state,
    /** For what the seller has just changed; an answer that had been asked for before doesn't undo it. */
    change: (next: (data: Data) => Data) =>
      tell(({ fetched: now }) => (now === undefined ? {} : { fetched: next(now) })),
  };
}
