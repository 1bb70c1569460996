import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';

import { ApiCall } from '@/core/api';
import { forgetSaved, useLoad, type Once } from '@/core/hooks';
import { createListeners } from '@/core/listeners';
import { ShowMessage } from '@/core/notices';
import type { LinkvaleLink } from '@/core/records';
import { writeOnce } from '@/core/sending';
import { serialQueue } from '@/core/session';

import {
  changed,
  holds,
  isAmong,
  isSorted,
  nextPlace,
  pageOf,
  recordIn,
  sorted,
  type Added,
  type LinkPage,
} from './rules';
import { track } from './track';

export type Page = ReturnType<typeof usePage>;
type RowId = LinkvaleLink['id'];
type Changes = Partial<LinkvaleLink>;
type NewRow = { type: 'link' | 'heading'; title: string; link?: string };

interface Update {
  whole?: (now: LinkvaleLink, slug: string) => Changes;
  /** Told where the server says nothing else. */
  failure?: string;
}

/** A new row goes out under this name, which is also that of its unsaved answers. */
export const newRowOf = (type: NewRow['type']) => `new ${type} of the link page`;

/** In place of an answer, where the page couldn't be read: as it was before, it would undo what was changed elsewhere. */
const NOT_SENT = { status: 200, data: { success: false } };
/** The same where a first handle would take the place of another one. */
const CLAIMED = {
  status: 200,
  data: { success: false, message: 'You already have a link page. It keeps its handle.' },
};
const FAILURE = 'Something went wrong, please try again!';

/**
 * Sorting sends all of each row. So what is written of one waits until no older order can arrive any more, which would
 * bring its old texts back, and the other way round.
 */
const writeRows: Once = (its) => writeOnce('rows of the link page', { ...its, part: undefined });

/** A change may arrive after its page was left: whichever is open by then is read anew. */
const { subscribe, tell: reload } = createListeners();

/**
 * The seller's link page: what its tabs show, and all that changes it. What the server has accepted is shown
 * at once, then the page is read anew.
 */
export function usePage() {
  const [claims, setClaims] = useState(0);
  // Writes wait for each other, and React may not have drawn yet what the one before has changed.
  const latest = useRef<LinkPage>(undefined);
  const fetchPage = async () => pageOf(await ApiCall.getLinkvaleLink(), latest.current);
  const opened = useLoad(fetchPage, { of: claims });
  const load = { ...opened, reload };
  const read = useEffectEvent(() => void opened.reload());
  useEffect(() => subscribe(() => read()), []);
  useLayoutEffect(() => {
    latest.current = load.data;
  });

  const [inTurn] = useState(serialQueue);
  /** An addition that nobody has seen on the page: the next one needs to know its number. */
  const isBehind = useRef(false);

  function change(next: (page: LinkPage) => LinkPage) {
    if (latest.current) latest.current = next(latest.current);
    load.change(next);
  }

  /** Reads the page in the middle of a write. */
  async function look() {
    const page = await fetchPage();
    if (!page) return undefined;
    isBehind.current = false;
    change(() => page);
    return page;
  }

  const update = (once: Once, id: RowId, changes: Changes, { whole, failure }: Update = {}) =>
    inTurn(async () => {
      let sent = changes;
      const isSaved = await once({
        part: String(Object.keys(changes)),
        content: [id, changes],
        isRepeatable: true,
        async write() {
          if (whole) {
            const page = await look();
            const now = page && recordIn(page, id);
            if (!now) return NOT_SENT;
            sent = whole(now, page.slug);
          }
          return ApiCall.updateLinkvaleLink(id, sent);
        },
        hasArrived: async () => {
          const page = await fetchPage();
          return page && holds(page, id, sent);
        },
        failure,
      });
      if (isSaved) change((page) => changed(page, id, sent));
      void load.reload();
      return !!isSaved;
    });

  return {
    ...load,
    slug: load.data?.slug ?? '',
    rows: load.data?.rows ?? [],
    account: load.data?.account,

    /**
     * Changes the account. True when the server has accepted it; otherwise the seller has been told. What goes out
     * along with the changes is made anew by `whole`, of the record and the handle as they are by then.
     */
    update,

    /** The same for a link or a heading. */
    updateRow: (id: RowId, changes: Changes, whole?: Update['whole']) =>
      update(writeRows, id, changes, { whole }),

    /** Puts a row at the end, and gives its number. The answers are as they were typed. */
    add: (once: Once, row: NewRow, answers: Added['answers']) =>
      inTurn(async () => {
        const page = isBehind.current ? await look() : latest.current;
        if (!page) return void ShowMessage.message(FAILURE);
        const sequence_id = nextPlace(page.rows);
        isBehind.current = true;
        const sent = await once<unknown, Added>({
          content: row,
          trace: { type: row.type, answers, known: page.rows.map(({ id }) => id) },
          write: () => ApiCall.addLinkvaleLink({ ...row, slug: page.slug, sequence_id }),
          async hasArrived(added) {
            const now = await look();
            return now && isAmong(now.rows, added);
          },
          onArrival: (added) => forgetSaved(newRowOf(added.type), added.answers),
          failure: FAILURE,
        });
        if (!sent) return undefined;
        // Whoever misses it in the list would add it again.
        if (!(await look())) {
          ShowMessage.message(`Your ${row.type} was added, but the list could not be loaded again.`);
        }
        void load.reload();
        return sequence_id;
      }),

    remove: (once: Once, id: RowId) =>
      inTurn(async () => {
        const sent = await once({
          content: id,
          isRepeatable: true,
          write: () => ApiCall.deleteLinkvaleLink(id, { id }),
          hasArrived: async () => {
            const page = await fetchPage();
            return page && !page.rows.some((row) => row.id === id);
          },
        });
        if (sent) change((page) => ({ ...page, rows: page.rows.filter((row) => row.id !== id) }));
        void load.reload();
        return !!sent;
      }),

    sort: (order: RowId[]) =>
      inTurn(async () => {
        const sent = await writeRows({
          content: order,
          isRepeatable: true,
          async write() {
            const page = await look();
            return page ? ApiCall.updateLinkvaleLinkSequence(sorted(page.rows, order)) : NOT_SENT;
          },
          hasArrived: async () => {
            const page = await fetchPage();
            return page && isSorted(page.rows, order);
          },
          failure: FAILURE,
        });
        track.update('Update Sequence', latest.current?.slug ?? '');
        if (sent) change((page) => ({ ...page, rows: sorted(page.rows, order) }));
        void load.reload();
      }),

    /** Gives the page its first handle, or another one. Nothing means that nobody knows whether it has it. */
    rename: (once: Once, slug: string) =>
      inTurn(async () => {
        const isFirst = !latest.current?.slug;
        let isRefused = false;
        const sent = await once({
          content: slug,
          // The first one makes the page.
          isRepeatable: !isFirst,
          async write() {
            if (!isFirst) return ApiCall.updateLinkvaleSlug({ slug, source: 'update' });
            // One that was claimed elsewhere meanwhile would get another address, and every printed link to it would die.
            const page = await look();
            if (!page) return NOT_SENT;
            return page.slug ? CLAIMED : ApiCall.updateLinkvaleSlug({ slug, source: 'create' });
          },
          hasArrived: async () => {
            const page = await fetchPage();
            return page && page.slug.toLowerCase() === slug;
          },
          refusal({ data }) {
            isRefused = true;
            return String(data?.message).includes('taken')
              ? 'This username is already taken, please try other username!'
              : undefined;
          },
        });
        // With its first handle the page begins anew.
        if (sent && isFirst) setClaims((so) => so + 1);
        else if (sent) change((page) => ({ ...page, slug }));
        void load.reload();
        if (sent) return true;
        return isRefused ? false : undefined;
      }),
  };
}
