import { createListeners } from '@/core/listeners';

/** What stands at the foot of the screen on top, and must not be covered by a notice. */
export interface Foot {
  height: number;
  /** It moves up with the keyboard; others go behind it. */
  onKeyboard: boolean;
}

const feet = new Set<Foot>();
const { subscribe, tell } = createListeners();

export const subscribeToFeet = subscribe;

/** Those that move, as the end of a long dialog does, are measured anew before each notice. */
export const { subscribe: onMeasure, tell: measureFeet } = createListeners();

/** Gives what takes it away again. */
export function addFoot(foot: Foot) {
  feet.add(foot);
  tell();
  return () => {
    feet.delete(foot);
    tell();
  };
}

/** How high the highest one reaches above the screen's edge, or above the keyboard. */
export const footHeight = (keyboardShown: boolean) =>
  Math.max(0, ...[...feet].filter((foot) => foot.onKeyboard || !keyboardShown).map(({ height }) => height));
