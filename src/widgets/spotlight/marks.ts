import { useRef, useSyncExternalStore } from 'react';
import type { View } from 'react-native';

import { createListeners } from '@/core/listeners';

import { useScrollTo } from '../useScrollTo';

/** The elements that a spotlight can fall on. */
export type Mark =
  | 'statusGroup'
  | 'firstOrder'
  | 'projectDetails'
  | 'answer'
  | 'noOffers'
  | 'addOffer'
  | 'completed'
  | 'documentLines'
  | 'addLine'
  | 'paymentShare'
  | 'addPayment'
  | 'saveButtons'
  | 'attach';

interface Marked {
  view: View;
  /** Brings it into view where it can be scrolled, with some room above it. */
  scrollTo: ReturnType<typeof useScrollTo>;
}

const marked = new Map<Mark, Marked>();
const { subscribe, tell } = createListeners();

/** For the element itself: `<View ref={useMark('answer')}>`. */
export function useMark(mark: Mark | undefined) {
  const scrollTo = useScrollTo();
  const own = useRef<Marked>(undefined);
  // Browsers ignore what a callback like this one returns, so it tidies up when it is given nothing.
  return (view: View | null) => {
    if (!mark) return;
    if (view) {
      own.current = { view, scrollTo };
      marked.set(mark, own.current);
    } else if (marked.get(mark) === own.current) marked.delete(mark);
    tell();
  };
}

/** Of several the first that is there. */
export const findMarked = (marks: readonly Mark[]) =>
  marks.map((mark) => marked.get(mark)).find((entry) => entry !== undefined);

export const useIsMarked = (mark: Mark) => useSyncExternalStore(subscribe, () => marked.has(mark));
