import { refreshImageCounts, refreshServiceData } from '@/core/refresh';
import { actions, getSeller } from '@/core/store';

/**
 * The screens behind load anew once pictures have come or gone: when the seller leaves what lies above them,
 * whichever way, and again when what was still on its way then has ended. Not before, as loading takes away
 * what is open above them.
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

export const portfolioChanged = () => void (isDue = true);

/** For what pictures are added and removed in. Gives what is called when it closes. */
export function enterEditing() {
  open += 1;
  return () => {
    open -= 1;
    tell();
  };
}

export async function whileSending<Result>(task: () => Promise<Result>) {
  running += 1;
  try {
    return await task();
  } finally {
    running -= 1;
    if (!running) tell();
  }
}
