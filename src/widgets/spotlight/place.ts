export interface Lit {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Beside what is lit, or at an edge of the screen. */
export type Side = 'above' | 'below' | 'top' | 'bottom';

interface Asked {
  side?: Side;
  lit?: Lit;
  /** Of the box. */
  height: number;
  /** Where the box may stand: from here to there. */
  room: { top: number; bottom: number };
}

/** Where a box begins that explains what is lit. It is always whole on the screen, even if it covers that. */
export function placeBox({ side, lit, height, room }: Asked) {
  const lowest = Math.max(room.bottom - height, room.top);
  if (side === 'top') return room.top;
  if (side === 'bottom') return lowest;
  if (!side || !lit) return (room.top + lowest) / 2;

  const above = lit.y - height;
  const below = lit.y + lit.height;
  const fits = (top: number) => top >= room.top && top <= lowest;
  const wanted = side === 'above' ? [above, below] : [below, above];
  return wanted.find(fits) ?? Math.min(Math.max(wanted[0], room.top), lowest);
}
