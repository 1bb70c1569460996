import { refreshImageCounts, refreshServiceData } from '@/core/refresh';
import { actions, getSeller } from '@/core/store';

/**
 * The screens behind load anew once photographs have come or gone: when the seller leaves, whichever way, and
 * again when what was still on its way then has ended. Not before, as that would close what lies above them.
 */
let open = 0;
let running = 0;
let isDue = false;

function tell() {
  if (!isDue || open || !getSeller()) return;
  isDue = false;
  actions.reloadCategoryPortfolio(true);
  // The page of the category may have closed, too.
  void refreshImageCounts();
  void refreshServiceData();
}

export const photographsChanged = () => void (isDue = true);

/** Gives what is called at the end. */
export function enterPhotographs() {
  open += 1;
  return () => {
    open -= 1;
    tell();
  };
}

export async function whileSending(task: () => Promise<unknown>) {
  running += 1;
  try {
    await task();
  } finally {
    running -= 1;
    if (!running) tell();
  }
}
