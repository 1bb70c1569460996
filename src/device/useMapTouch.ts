import { useRef } from 'react';

import { moved, zoomed } from './browserMap';
import type { Point, Section, Size } from './mapSection';

type Change = (next: (section: Section) => Section) => void;

const between = (one: Point, other: Point) => Math.hypot(one.x - other.x, one.y - other.y);
const middle = (one: Point, other: Point) => ({ x: (one.x + other.x) / 2, y: (one.y + other.y) / 2 });

function pointIn({ currentTarget, clientX, clientY }: React.MouseEvent): Point {
  const { left, top } = currentTarget.getBoundingClientRect();
  return { x: clientX - left, y: clientY - top };
}

/** A finger that has moved less than this has pressed. */
const STILL = 5;

const byKey: Record<string, [x: number, y: number]> = {
  ArrowLeft: [60, 0],
  ArrowRight: [-60, 0],
  ArrowUp: [0, 60],
  ArrowDown: [0, -60],
};

/** What a browser's map does with fingers, mouse, wheel and keys: one finger moves it, two zoom. */
export function useMapTouch(size: Size, change: Change, onPress: () => void) {
  const fingers = useRef(new Map<number, Point>());
  const way = useRef(0);
  const centre = { x: size.width / 2, y: size.height / 2 };

  const end = ({ pointerId }: React.PointerEvent) => void fingers.current.delete(pointerId);

  return {
    tabIndex: 0,
    onPointerDown(event: React.PointerEvent) {
      if (!fingers.current.size) way.current = 0;
      fingers.current.set(event.pointerId, pointIn(event));
    },
    onPointerMove(event: React.PointerEvent) {
      const last = fingers.current.get(event.pointerId);
      if (!last) return;
      const now = pointIn(event);
      const other = [...fingers.current].find(([id]) => id !== event.pointerId)?.[1];
      fingers.current.set(event.pointerId, now);
      way.current += between(last, now);
      // From here on it presses nothing that lies beneath it.
      if (way.current > STILL) event.currentTarget.setPointerCapture(event.pointerId);
      const by = { x: now.x - last.x, y: now.y - last.y };
      change((section) =>
        other
          ? zoomed(section, size, between(now, other) / (between(last, other) || 1), middle(now, other))
          : moved(section, size, by),
      );
    },
    onPointerUp: end,
    onPointerCancel: end,
    onClick: () => way.current > STILL || onPress(),
    onWheel(event: React.WheelEvent) {
      const about = pointIn(event);
      change((section) => zoomed(section, size, 2 ** (-event.deltaY / 300), about));
    },
    onKeyDown({ key }: React.KeyboardEvent) {
      const [x, y] = byKey[key] ?? [0, 0];
      if (key === '+' || key === '-')
        change((section) => zoomed(section, size, key === '+' ? 2 : 0.5, centre));
      else if (x || y) change((section) => moved(section, size, { x, y }));
    },
  } as object;
}
