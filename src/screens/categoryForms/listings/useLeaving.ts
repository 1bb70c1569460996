import { useEffect, useEffectEvent, useRef } from 'react';

/**
 * For fields without a button: `save` is called with each that is left, and gives whether the server has it. Leaving
 * the screen leaves the field, too. What couldn't be saved goes out again then, or with the next one.
 */
export function useLeaving<Name extends string>(save: (name: Name) => Promise<boolean>) {
  const unsaved = useRef(new Set<Name>());

  function leave() {
    const names = [...unsaved.current];
    unsaved.current.clear();
    for (const name of names) void save(name).then((isSaved) => isSaved || unsaved.current.add(name));
  }

  const close = useEffectEvent(leave);
  useEffect(() => () => close(), []);

  return {
    enter: (name: Name) => void unsaved.current.add(name),
    leave,
  };
}
