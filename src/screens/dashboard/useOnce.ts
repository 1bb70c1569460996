import { useLoadSteps } from '@/core/hooks';

type Options = Parameters<typeof useLoadSteps>[1];

/** For what doesn't change from one visit to the next: asked for again only until it is there. */
export function useOnce<Data>(fetch: () => Promise<Data | undefined>, options: Options) {
  const { data, state } = useLoadSteps<{ data: Data }>(async ({ known, tell }) => {
    const found = known().data ?? (await fetch());
    if (found === undefined) return 'failed';
    tell({ data: found });
  }, options);
  return { data: data.data, state };
}
