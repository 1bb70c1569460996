import { useEffect, useState } from 'react';

import type { StepPlace } from './steps';

type Screen = 'chat' | 'panel' | 'editor';

const screens: Partial<Record<StepPlace, Screen>> = {
  chat: 'chat',
  panel: 'panel',
  status: 'panel',
  editor: 'editor',
  summary: 'editor',
};

/** Long enough to see where one has got to, before it is dimmed. */
const PAUSES: Record<Screen, number> = { chat: 1000, panel: 1000, editor: 500 };

/** Whether the seller has only just come to a place. */
export function useArrival(place: StepPlace | undefined) {
  const screen = place && screens[place];
  const [settled, settle] = useState<Screen>();

  useEffect(() => {
    if (!screen) return;
    const timer = setTimeout(() => settle(screen), PAUSES[screen]);
    return () => clearTimeout(timer);
  }, [screen]);

  return screen !== undefined && screen !== settled;
}
