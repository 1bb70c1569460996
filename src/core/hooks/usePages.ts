import { useLayoutEffect, useRef, useState } from 'react';

import type { Id } from '@/core/api';
import { ShowMessage } from '@/core/notices';
import { sessionNumber } from '@/core/session';

import { useLoad } from './useLoad';
import type { LoadOptions } from './useLoadSteps';

interface Options<Row> extends LoadOptions {
  /** How many rows a full page has; a shorter one is the last. */
  size: number;
  idOf: (row: Row) => Id;
}

/** What follows on the first page. */
interface Rest<Row> {
  first: Row[] | undefined;
  rows: Row[];
  next: number;
  state: 'more' | 'loading' | 'failed' | 'end';
}

type FetchPage<Row> = (page: number) => Promise<Row[] | undefined>;

async function pageOf<Row>(fetchPage: FetchPage<Row>, page: number) {
  try {
    return await fetchPage(page);
  } catch (error) {
    ShowMessage.consoleError(error);
    return undefined;
  }
}

/**
 * `useLoad` for a list that grows page by page, counted from 1; `ListScreen` asks for the next one. Each
 * reload begins again at page one. What comes late for another list, twice or overlapping changes nothing.
 */
export function usePages<Row>(fetchPage: FetchPage<Row>, { size, idOf, ...options }: Options<Row>) {
  const { data: first, change: changeFirst, ...load } = useLoad(() => fetchPage(1), options);
  const [held, setHeld] = useState<Rest<Row>>();
  const rest: Rest<Row> =
    held && held.first === first
      ? held
      : { first, rows: [], next: 2, state: first && first.length >= size ? 'more' : 'end' };
  const data = first && [...first, ...rest.rows];

  const latest = useRef({ fetchPage, rest });
  useLayoutEffect(() => {
    latest.current = { fetchPage, rest };
  });
  /** The list for which a page is on its way. */
  const growing = useRef<Row[]>(undefined);

  /** Safe to call at every scroll: it asks for one page at a time and stops at the end. */
  async function more() {
    const { rest: before } = latest.current;
    if (!before.first || before.state === 'end' || growing.current === before.first) return;
    growing.current = before.first;
    const session = sessionNumber();
    setHeld({ ...before, state: 'loading' });
    const page = await pageOf(latest.current.fetchPage, before.next);
    if (growing.current === before.first) growing.current = undefined;
    if (latest.current.rest.first !== before.first || session !== sessionNumber()) return;
    if (!page) return setHeld({ ...before, state: 'failed' });
    const known = new Set([...before.first, ...before.rows].map(idOf));
    setHeld({
      first: before.first,
      rows: [...before.rows, ...page.filter((row) => !known.has(idOf(row)))],
      next: before.next + 1,
      state: page.length < size ? 'end' : 'more',
    });
  }

  /** For what the seller has just changed in the rows. It is given the first page and the others apart. */
  function change(next: (rows: Row[]) => Row[]) {
    const { rest: before } = latest.current;
    if (!before.first) return;
    const changed = next(before.first);
    changeFirst(() => changed);
    // A page that is on its way belongs to the list as it was, and is asked for again.
    const state = before.state === 'loading' ? 'more' : before.state;
    setHeld({ ...before, first: changed, rows: next(before.rows), state });
  }

  return { ...load, data, change, idOf, more, rest: rest.state };
}
