import type { ReactNode } from 'react';
import { Keyboard } from 'react-native';

import { createListeners } from '@/core/listeners';
import { leaveComplaint } from '@/core/notices';

import { placeOf, type SelfOpened } from './selfOpened';

export interface Entry {
  id: string;
  node: ReactNode;
  /** Key of the route that opened it; without one it belongs to the whole app. */
  owner?: string;
  /** Key of another route over which it was opened: it is seen there as well. */
  over?: string;
  onClose: () => void;
  /** Set on dialogs that open by themselves: they wait until nothing else is open. */
  queue?: SelfOpened;
  /** Drawn above everything else. */
  onTop?: boolean;
  /** All that lies below is darkened. */
  dims?: boolean;
}

interface Layer {
  /** In the order of their opening. */
  entries: readonly Entry[];
  /** Key of the topmost route. */
  screen?: string;
  /** The self-opened dialog that is being shown: it keeps its place until it closes. */
  showing?: string;
  /** What is seen now, from the lowest to the highest. */
  seen: readonly Entry[];
  /** What has been seen since it opened. The others begin only when their turn comes. */
  begun: readonly string[];
}

/** Decides which overlays are seen. */
export function arrange({
  entries,
  screen,
  showing,
  begun = [],
}: Pick<Layer, 'entries'> & Partial<Layer>): Layer {
  const here = entries.filter(({ owner, over }) => !owner || owner === screen || (over && over === screen));
  const asked = here.filter((entry) => entry.queue === undefined && !entry.onTop);
  const queued = here.filter((entry) => entry.queue !== undefined && !entry.onTop);
  const next = () => [...queued].sort((a, b) => placeOf(a.queue!) - placeOf(b.queue!))[0];
  const own = queued.find(({ id }) => id === showing) ?? (asked.length ? undefined : next());
  const seen = [...(own ? [own] : []), ...asked, ...here.filter(({ onTop }) => onTop)];
  const began = (entry: Entry) => seen.includes(entry) || begun.includes(entry.id);
  return {
    entries,
    screen,
    showing: own?.id,
    seen,
    begun: entries.filter(began).map(({ id }) => id),
  };
}

let current = arrange({ entries: [] });
const { subscribe, tell } = createListeners();

function change(next: Partial<Layer>) {
  const { begun } = current;
  current = arrange({ ...current, ...next });
  // Before what has begun is drawn: it may hold a field that asks for the keyboard at once.
  if (current.begun.some((id) => !begun.includes(id))) Keyboard.dismiss();
  tell();
}

export const layer = {
  current: () => current,
  put(entry: Entry) {
    const { entries } = current;
    const known = entries.some(({ id }) => id === entry.id);
    change({
      entries: known ? entries.map((held) => (held.id === entry.id ? entry : held)) : [...entries, entry],
    });
  },
  remove(id: string) {
    if (!current.entries.some((entry) => entry.id === id)) return;
    leaveComplaint();
    change({ entries: current.entries.filter((entry) => entry.id !== id) });
  },
  /** Overlays of other screens wait hidden until their own is on top again. */
  setScreen(screen: string | undefined) {
    if (screen === current.screen) return;
    leaveComplaint();
    change({ screen });
  },
  /** The seller has opened a dialog, and may be writing there. */
  hasDialog: () => current.seen.some(({ dims, queue, onTop }) => dims && !queue && !onTop),
  /** Leaves all that the seller has opened over their screen, as the system's back does. */
  leave() {
    const { seen, screen } = current;
    const opened = seen.filter(({ owner, over, queue }) => owner === screen && !over && !queue);
    opened.reverse().forEach(({ onClose }) => onClose());
  },
  subscribe,
};
