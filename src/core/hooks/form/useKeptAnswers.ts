import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';

import { ownPlace, type KeptPlace } from '@/core/kept';
import { whenSent } from '@/core/sending';
import { perSession } from '@/core/session';

import { unsavedBut, unsavedWith, type Unsaved } from './unsaved';

/** What each opening of a form has left unsaved, the oldest first: one may still be sent while the next is written. */
type Openings<Answers> = Record<string, Unsaved<Answers> | undefined>;

let last = 0;
const newOpening = () => String((last = Math.max(Date.now(), last + 1)));

/** The openings that are still there, or were left while they are being sent. */
const current = perSession(() => new Set<string>());

/** Nothing where none of them has left anything that can be read: an older app may have kept it in another way. */
function tidy<Answers>(openings: Openings<Answers> = {}) {
  const left = Object.entries(openings).filter(([, unsaved]) => unsaved?.now);
  return left.length ? Object.fromEntries(left) : undefined;
}

const each = <Answers>(
  openings: Openings<Answers>,
  of: (unsaved: Unsaved<Answers>, name: string) => Unsaved<Answers> | undefined,
) =>
  tidy(
    Object.fromEntries(Object.entries(openings).map(([name, left]) => [name, left?.now && of(left, name)])),
  );

/** For something new that turns out to have been saved when its form isn't open. */
export const forgetSaved = <Answers extends object>(what: string, sent: Partial<Answers>) =>
  ownPlace<Openings<Answers>>(what).change((all = {}) => each(all, (left) => unsavedBut(left, sent) && left));

export interface Keeping {
  /** For fields that are saved as soon as they are left: what is on its way is shown at once, as no button tells. */
  savesItself?: boolean;
  /**
   * For what is made anew at each opening, the name under which this one is sent, as for `useSend`. Each keeps its
   * words to itself, and whatever waits unsaved gets an opening of its own.
   */
  newAs?: string;
  /** It begins with something of its own, so nothing that waits unsaved is put in. */
  isBegun?: boolean;
}

/**
 * Keeps on the device what a form holds unsaved, under the name it had at first. However it was left, `fill` gets it
 * at the next opening, or as soon as its sending has failed. No secrets.
 */
export function useKeptAnswers<Answers extends object>(
  what: string | undefined,
  unsaved: Unsaved<Answers> | undefined,
  fill: (kept: Unsaved<Answers>) => void,
  { savesItself = false, newAs, isBegun = false }: Keeping,
) {
  const isNew = newAs !== undefined;
  const [place, setPlace] = useState<KeptPlace<Openings<Answers>>>();
  if (!place && what !== undefined) setPlace(ownPlace(what));
  /** Of something that was new and has a name of its own by now. */
  const moved = useRef<KeptPlace<Openings<Answers>>>(undefined);
  const [own] = useState(newOpening);
  const [isRead, setRead] = useState(false);
  /** What was written before, and left while it was being sent. */
  const [isWaiting, setWaiting] = useState(false);
  const found = useEffectEvent(fill);
  const sending = useEffectEvent(() => whenSent(newAs ?? what ?? ''));

  useEffect(() => {
    if (!place) return;
    const here = current();
    here.add(own);
    let isOpen = true;

    async function takeOver(home: NonNullable<typeof place>) {
      const all = tidy(await home.read()) ?? {};
      const left = isBegun ? [] : Object.keys(all).filter((name) => savesItself || !here.has(name));
      const names = isNew ? left.slice(0, 1) : left;
      if (!isOpen || !names.length) return;
      const kept = names.map((name) => all[name]!).reduce(unsavedWith);
      const others = each(all, (unsaved, name) => (names.includes(name) ? undefined : unsaved));
      home.write({ ...others, [own]: all[own] ? unsavedWith(kept, all[own]) : kept });
      found(kept);
    }

    async function open(home: NonNullable<typeof place>) {
      const sent = savesItself ? undefined : sending();
      setWaiting(sent !== undefined);
      await takeOver(home);
      if (isOpen) setRead(true);
      await sent;
      // Of two new things neither gets the words of the other.
      if (sent && !(isNew && home.now()?.[own])) await takeOver(home);
      if (isOpen) setWaiting(false);
    }

    void open(place);
    return () => {
      isOpen = false;
      void place.save();
      void Promise.resolve(sending()).then(() => here.delete(own));
    };
  }, [place, own, savesItself, isNew, isBegun]);

  function put(next: Unsaved<Answers> | undefined) {
    const home = moved.current ?? place;
    if (isRead) return home?.write(tidy({ ...home.now(), [own]: next }));
    // A slow phone hasn't told yet what it has kept, and the form may be left before it does.
    return void home?.change((all = {}) =>
      tidy({ ...all, [own]: next && all[own] ? unsavedWith(all[own], next) : next }),
    );
  }
  const keep = useEffectEvent(put);
  // A moment later it might bring back what has just been saved or given up.
  useLayoutEffect(() => {
    if (isRead || unsaved) keep(unsaved);
  }, [isRead, unsaved]);

  return {
    isWaiting,
    /** For what comes when the form has been left: it waits for the next opening, as if it had been written in one. */
    leave: (late: Unsaved<Answers>) => void place?.change((all = {}) => ({ ...all, [newOpening()]: late })),
    /** The server has these answers. Also for a form that was left. */
    markSaved: (sent: Partial<Answers>) =>
      void place?.change((all = {}) =>
        each(all, (left, name) => (isNew && name !== own ? left : unsavedBut(left, sent))),
      ),
    /** Also where the form closes at once. */
    giveUp: () => put(undefined),
    /** From now on the rest is kept under this name, of which there is nothing yet. */
    moveTo(name: string) {
      put(undefined);
      moved.current = ownPlace(name);
    },
  };
}
