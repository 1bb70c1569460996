import { refreshImageCounts, refreshServiceData } from '@/core/refresh';
import { perSession } from '@/core/session';
import { actions } from '@/core/store';

/**
 * The screens behind load anew once pictures have come or gone: when the seller leaves what lies above them,
 * whichever way, and again when what was still on its way then has ended. Not before, as loading takes away
 * what is open above them.
 */
const pictures = perSession(() => ({ open: 0, running: 0, isChanged: false }));

function tell(its: ReturnType<typeof pictures>) {
  if (!its.isChanged || its.open || its !== pictures()) return;
  its.isChanged = false;
  actions.reloadCategoryPortfolio(true);
  // The page of the category may have closed, too.
  void refreshImageCounts();
  void refreshServiceData();
}

export const portfolioChanged = () => void (pictures().isChanged = true);

/** For what pictures are added and removed in. Gives what is called when it closes. */
export function enterEditing() {
  const its = pictures();
  its.open += 1;
  return () => {
    its.open -= 1;
    tell(its);
  };
}

/** Pictures are on their way, perhaps from an editor that was left. */
export const isSending = () => pictures().running > 0;

export async function whileSending<Result>(task: () => Promise<Result>) {
  const its = pictures();
  its.running += 1;
  try {
    return await task();
  } finally {
    its.running -= 1;
    if (!its.running) tell(its);
  }
}
