import { ApiCall, rowsOf } from '@/core/api';
import { useLoad } from '@/core/hooks';
import type { ServiceTag } from '@/core/records';

/** Those of all categories. They may still have been on their way when the categories were opened. */
export function useTags(known: ServiceTag[]) {
  const { data, state, reload } = useLoad(async () => rowsOf(await ApiCall.getAllTags()), {
    when: !known.length,
  });
  return known.length
    ? { tags: known, state: 'there' as const, reload }
    : { tags: data ?? [], state, reload };
}

export type Tags = ReturnType<typeof useTags>;
