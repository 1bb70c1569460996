import type { Id } from '@/core/api';
import { listIn } from '@/core/helpers';
import type { ServerText } from '@/core/records';

export { listIn };

/** What the server keeps as JSON text; nothing where it holds none or something else. */
export function storedIn(text: ServerText | undefined): unknown {
  try {
    return JSON.parse(text || 'null');
  } catch {
    return null;
  }
}

export const textsIn = (list: unknown): string[] => (Array.isArray(list) ? list.map(String) : []);

const holds = (ids: Id[], id: Id) => ids.some((each) => String(each) === String(id));

/** Of the ids in a list that all categories share, those that one form offers. */
export const ticksIn = (list: ServerText | undefined, offered: Id[]) =>
  listIn(list).filter((id) => holds(offered, id));

/** Those that were ticked or unticked. */
export const toggledIn = (before: string[], ticked: string[]) =>
  [...before, ...ticked].filter((id) => before.includes(id) !== ticked.includes(id));

/**
 * A list that all categories share, with the ticks of one form in it. Only the ids in `asked` follow them: the
 * others belong to other forms, or were changed elsewhere. Where no tick has changed, it is the list as it stood.
 */
export function withTicks(list: ServerText = null, asked: Id[], ticked: Id[]) {
  const before = listIn(list);
  const kept = before.filter((id) => !holds(asked, id) || holds(ticked, id));
  const added = ticked.filter((id) => holds(asked, id) && !holds(before, id)).map(String);
  return added.length || kept.length < before.length ? [...kept, ...added].join(',') : list;
}

/** The same for specialities, which are kept in the order of their numbers. */
export function withSpecialities(list: ServerText = null, asked: Id[], ticked: Id[]) {
  const next = withTicks(list, asked, ticked);
  if (next === list) return list;
  return listIn(next)
    .sort((a, b) => Number(a) - Number(b))
    .join(',');
}
