import { useEffect } from 'react';

import { ShowMessage } from '@/core/notices';
import { perSession } from '@/core/session/perSession';

const waiting = perSession((): (() => void)[] => []);
let calls = 0;

/** Whatever ended the session now would hang up on the client. */
export const isOnCall = () => calls > 0;

function goOn() {
  while (!calls && waiting().length) waiting().shift()?.();
}

/** While it is true, the seller talks with a client or notes down what was said. */
export function useOnCall(isOn: boolean) {
  useEffect(() => {
    if (!isOn) return;
    calls += 1;
    return () => {
      calls -= 1;
      // The talk is followed by its outcome, and that by the note: each begins as the one before ends.
      setTimeout(goOn);
    };
  }, [isOn]);
}

/** For what a tapped message or link opens. It would hang up on the client, so it waits until they are done. */
export function afterCall(go: () => void) {
  if (!calls) return go();
  waiting().push(go);
  ShowMessage.message('This will open once your call and its note are done');
}
