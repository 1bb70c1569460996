import { useEffect, useLayoutEffect, useRef } from 'react';

import type { Task } from '@/core/hooks';
import { useIsOpen } from '@/core/navigation';
import { COMMON_FAILURE, ShowMessage } from '@/core/notices';

const running = new Set<Promise<void>>();

/** While a field looks up what will stand in its form's answers. */
export function useLookUp(isRunning: boolean) {
  useEffect(() => {
    if (!isRunning) return;
    let end = () => {};
    const ended = new Promise<void>((done) => (end = done));
    running.add(ended);
    return () => {
      running.delete(ended);
      end();
    };
  }, [isRunning]);
}

/** Gives the task for a form's button: it waits for what is still looked up, and sends the answers with that. */
export function useWhole(save: Task) {
  const isOpen = useIsOpen();
  const newest = useRef(save);
  useLayoutEffect(() => {
    newest.current = save;
  });

  return (): Task => {
    if (!running.size) return save;
    const lookedUp = Promise.all(running);
    return async (once) => {
      await lookedUp;
      if (isOpen()) await newest.current(once);
      else ShowMessage.message(COMMON_FAILURE);
    };
  };
}
