import { useEffect } from 'react';

import { ShowMessage } from '@/core/notices';
import { perSession } from '@/core/session/perSession';

const waiting = perSession((): (() => void)[] => []);
const calls = { talk: 0, note: 0 };

/** Whatever ended the session now would hang up on the client. The note can wait on the device for the next session. */
export const isTalking = () => calls.talk > 0;

const isOnCall = () => calls.talk + calls.note > 0;

function goOn() {
  while (!isOnCall() && waiting().length) waiting().shift()?.();
}

/** While it is true, the seller talks with a client or notes down what was said. */
export function useOnCall(part: keyof typeof calls, isOn: boolean) {
  useEffect(() => {
    if (!isOn) return;
    calls[part] += 1;
    return () => {
      calls[part] -= 1;
      // The talk is followed by its outcome, and that by the note: each begins as the one before ends.
      setTimeout(goOn);
    };
  }, [part, isOn]);
}

/** For what a tapped message or link opens. It would hang up on the client, so it waits until they are done. */
export function afterCall(go: () => void) {
  if (!isOnCall()) return go();
  waiting().push(go);
  ShowMessage.message('This will open once your call and its note are done');
}
