import { useLayoutEffect, useRef, useState } from 'react';

import type { Id } from '@/core/api';
import { sessionNumber } from '@/core/session';

interface Options<Row> {
  /** Gives one page, counted from 1, or nothing when it failed. */
  fetchPage: (page: number) => Promise<Row[] | undefined>;
  size: number;
  idOf: (row: Row) => Id;
}

type PagesState = 'loading' | 'more' | 'end' | 'failed';

/**
 * A list that grows page by page. `restart` begins again at page one; a page that comes late, twice or
 * overlapping changes nothing, and one that failed can be asked for again. `useLoad` can say when to begin:
 * `useLoad(async () => ((await pages.restart()) ? 'there' : 'failed'), { of: filter, onFocus: true })`.
 */
export function usePages<Row>({ fetchPage, size, idOf }: Options<Row>) {
  const [rows, setRows] = useState<Row[]>([]);
  const [state, setState] = useState<PagesState>('loading');
  const run = useRef(0);
  const next = useRef(1);
  const busy = useRef(false);

  // Whoever waited before asking for a page still holds an old render.
  const latest = useRef(fetchPage);
  useLayoutEffect(() => {
    latest.current = fetchPage;
  });

  async function load(first: boolean) {
    const session = sessionNumber();
    const mine = first ? ++run.current : run.current;
    if (first) next.current = 1;
    const page = next.current;
    busy.current = true;
    setState('loading');
    const found = await latest.current(page).catch(() => undefined);
    if (mine !== run.current || session !== sessionNumber()) return false;
    busy.current = false;
    if (!found) {
      setState('failed');
      return false;
    }
    next.current = page + 1;
    setRows((held) => {
      if (page === 1) return found;
      const known = new Set(held.map(idOf));
      return [...held, ...found.filter((row) => !known.has(idOf(row)))];
    });
    setState(found.length < size ? 'end' : 'more');
    return true;
  }

  return {
    rows,
    state,
    restart: () => load(true),
    /** Safe to call at every scroll: it asks for one page at a time and stops at the end. */
    more: async () => {
      if (busy.current || state === 'end') return;
      await load(false);
    },
    /** Drops the rows and whatever is still on its way. */
    clear: () => {
      run.current += 1;
      busy.current = false;
      next.current = 1;
      setRows([]);
      setState('loading');
    },
  };
}
