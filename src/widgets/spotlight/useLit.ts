import { useEffect, useState, type RefObject } from 'react';
import type { View } from 'react-native';

import { findMarked, type Mark } from './marks';
import type { Lit } from './place';

/** Lists load and pages scroll while a spotlight is on: it follows. */
const LOOKS_EVERY = 100;

const isSame = (one: Lit | undefined, other: Lit) =>
  one?.x === other.x && one.y === other.y && one.width === other.width && one.height === other.height;

/**
 * Where in the given page the first of the marked elements is, after it has been brought into view, as far below
 * the top of what scrolls as the last number says.
 */
export function useLit(page: RefObject<View | null>, marks: readonly Mark[], below: number) {
  const [lit, setLit] = useState<Lit>();

  useEffect(() => {
    let isOn = true;
    let followed: ReturnType<typeof findMarked>;
    function look() {
      const found = findMarked(marks);
      if (!found) return setLit(undefined);
      if (found !== followed) found.scrollTo(found.view, below);
      followed = found;
      // Phones don't agree on where a window begins, with or without the system's bar.
      page.current?.measureInWindow((left, top) =>
        found.view.measureInWindow((x, y, width, height) => {
          if (!isOn) return;
          const now = { x: x - left, y: y - top, width, height };
          // What isn't shown has no size.
          setLit((before) => (!width || !height ? undefined : isSame(before, now) ? before : now));
        }),
      );
    }
    look();
    const timer = setInterval(look, LOOKS_EVERY);
    return () => {
      isOn = false;
      clearInterval(timer);
    };
  }, [page, marks, below]);

  return lit;
}
