import { useEffect, useState } from 'react';

import { findMarked, type Mark } from './marks';
import type { Lit } from './place';

/** Lists load and pages scroll while a spotlight is on: it follows. */
const LOOKS_EVERY = 100;

const isSame = (one: Lit | undefined, other: Lit) =>
  one?.x === other.x && one.y === other.y && one.width === other.width && one.height === other.height;

/** Where the first of the marked elements is on the screen, after it has been brought there. */
export function useLit(marks: readonly Mark[], middle: number) {
  const [lit, setLit] = useState<Lit>();

  useEffect(() => {
    let isOn = true;
    let followed: ReturnType<typeof findMarked>;
    function look() {
      const found = findMarked(marks);
      if (!found) return setLit(undefined);
      if (found !== followed) found.scrollTo(found.view, middle);
      followed = found;
      found.view.measureInWindow((x, y, width, height) => {
        if (!isOn) return;
        const now = { x, y, width, height };
        // What isn't shown has no size.
        setLit((before) => (!width || !height ? undefined : isSame(before, now) ? before : now));
      });
    }
    look();
    const timer = setInterval(look, LOOKS_EVERY);
    return () => {
      isOn = false;
      clearInterval(timer);
    };
  }, [marks, middle]);

  return lit;
}
