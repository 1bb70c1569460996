import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';

import { COMMON_FAILURE, lastNotice, ShowMessage, takeBack } from '@/core/notices';
import { sessionNumber } from '@/core/session';
import { onReconnect } from '@/device/online';

/** What a load found. Nothing returned means that there is something to show. */
export type Found = 'there' | 'empty' | 'failed';
export type LoadState = 'loading' | Found;

export interface Run {
  /**
   * False once nobody waits for this run: the screen has closed or is about something else, the seller has
   * signed out, or a newer run has ended well. Then stop.
   */
  goesOn: () => boolean;
}

export interface StepsRun<Facts> extends Run {
  /** What the screen shows now. */
  known: () => Partial<Facts>;
  /** Shows what is known so far. It never takes the place of what a newer run has told. */
  tell: (facts: Partial<Facts>) => void;
}

export interface LoadOptions {
  /** Load again each time the screen comes back into view. */
  onFocus?: boolean;
  /** A reload flag of the store and how to clear it. */
  reload?: readonly [asked: boolean, clear: () => void];
  /** What the load is about, an id or a filter, compared by content. Another one drops at once what was there. */
  of?: unknown;
  /** Nothing is loaded before this holds, and anew each time it holds again. */
  when?: boolean;
}

type Load<Facts> = (run: StepsRun<Facts>) => Promise<Found | void>;

interface Held<Facts> {
  about: string | undefined;
  state: LoadState;
  facts: Partial<Facts>;
  /** The run that told each of the facts. */
  from: Partial<Record<keyof Facts, number>>;
  /** The run that the seller asked for by pulling, while it lasts. */
  pulled: number;
}

const nothingOf = <Facts>(about: string | undefined): Held<Facts> => ({
  about,
  state: 'loading',
  facts: {},
  from: {},
  pulled: 0,
});

function withNewer<Facts>(held: Held<Facts>, told: Partial<Facts>, run: number): Held<Facts> {
  const facts = { ...held.facts };
  const from = { ...held.from };
  for (const name of Object.keys(told) as (keyof Facts)[]) {
    if ((from[name] ?? 0) > run) continue;
    facts[name] = told[name];
    from[name] = run;
  }
  return { ...held, facts, from };
}

// Apart from the hook: the compiler passes over a hook that tries, and what it gives must stay the same.
async function outcome<Facts>(load: Load<Facts>, run: StepsRun<Facts>): Promise<Found> {
  try {
    return (await load(run)) ?? 'there';
  } catch (error) {
    ShowMessage.consoleError(error);
    return 'failed';
  }
}

/**
 * For a screen that loads in many steps, each shown as soon as it is known. The steps are a plain async
 * function that asks `run.goesOn()` after each await. Where one fetch is enough, take `useLoad`.
 */
export function useLoadSteps<Facts extends object>(
  load: Load<Facts>,
  { onFocus, reload, of, when = true }: LoadOptions = {},
) {
  const about = JSON.stringify(of);
  const [held, setHeld] = useState(() => nothingOf<Facts>(about));
  const shown = held.about === about ? held : nothingOf<Facts>(about);
  const focused = useIsFocused();
  const asked = reload?.[0] ?? false;

  const count = useRef(0);
  /** The time in which the screen is open and about the same thing, with its newest run and the last that ended well. */
  const stay = useRef<{ about: string | undefined; newest: number; answered: number }>(undefined);

  // Whoever waited before asking for a reload still holds an old render.
  const latest = useRef({ load, when, facts: shown.facts });
  useLayoutEffect(() => {
    latest.current = { load, when, facts: shown.facts };
  });

  const change = (its: string | undefined, next: (held: Held<Facts>) => Held<Facts>) =>
    setHeld((now) => next(now.about === its ? now : nothingOf(its)));

  /** Gives what it found, or nothing when that no longer counts. */
  async function start(isPulled = false): Promise<Found | undefined> {
    const mine = stay.current;
    if (!mine || !latest.current.when) return undefined;
    const run = (mine.newest = ++count.current);
    const session = sessionNumber();
    const goesOn = () => mine === stay.current && run >= mine.answered && session === sessionNumber();
    const tell = (facts: Partial<Facts>) => {
      if (goesOn()) change(mine.about, (now) => withNewer(now, facts, run));
    };
    // What is there stays while newer data is on its way.
    change(mine.about, (now) => ({
      ...now,
      state: now.state === 'failed' ? 'loading' : now.state,
      pulled: isPulled ? run : now.pulled,
    }));
    const known = () => latest.current.facts;
    const found = await outcome(latest.current.load, { goesOn, known, tell });
    if (!goesOn()) return undefined;
    if (found !== 'failed') mine.answered = run;
    change(mine.about, (now) => {
      const pulled = now.pulled > run ? now.pulled : 0;
      // A failure takes nothing away, and a newer run may still bring something.
      const isNews = found !== 'failed' || (now.state === 'loading' && run === mine.newest);
      return { ...now, pulled, state: isNews ? found : now.state };
    });
    return found;
  }

  /** The notice with which the last pull ended. */
  const failure = useRef<number>(undefined);
  const isMissing = shown.state === 'failed';
  const before = useRef<{ about: string | undefined; focused: boolean; asked: boolean }>(undefined);

  const look = useEffectEvent(() => {
    const last = before.current;
    before.current = when ? { about, focused, asked } : undefined;
    if (!when) return;
    const isNew = !last || last.about !== about;
    const cameBack = (onFocus || isMissing) && focused && !last?.focused;
    if (!isNew && !cameBack && !(asked && !last.asked)) return;
    // Cleared first: a change made while this load runs asks for another.
    if (asked) reload?.[1]();
    void start();
  });

  useEffect(() => {
    stay.current = { about, newest: 0, answered: 0 };
    return () => {
      stay.current = undefined;
      before.current = undefined;
    };
  }, [about]);

  useEffect(() => look(), [about, focused, asked, when]);

  // What was missed for want of a connection comes with it, also where there is nothing to press. A hidden screen
  // waits until it is seen: should that fail again, nobody would know what its notice is about.
  const waits = isMissing && focused;
  const again = useEffectEvent(() => void start());
  useEffect(() => (waits ? onReconnect(() => again()) : undefined), [waits]);

  return {
    data: shown.facts,
    state: shown.state,
    /** The seller has pulled for newer data, and it isn't there yet. */
    refreshing: shown.pulled > 0,
    /** Changes what is shown without asking the server; what had been asked for before doesn't undo it. */
    tell(facts: Partial<Facts> | ((now: Partial<Facts>) => Partial<Facts>)) {
      // Whoever held on to it since the last order has nothing to say about this one.
      if (stay.current?.about !== about) return;
      const own = ++count.current;
      change(about, (now) => withNewer(now, typeof facts === 'function' ? facts(now.facts) : facts, own));
    },
    reload: () => start(),
    /** What a seller asks for by pulling: shows that it runs, and tells of a failure. */
    async refresh() {
      const found = await start(true);
      if (found !== 'failed') takeBack(failure.current);
      else {
        ShowMessage.message(COMMON_FAILURE);
        failure.current = lastNotice();
      }
      return found;
    },
  };
}
