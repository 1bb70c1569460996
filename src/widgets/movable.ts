import type { AccessibilityActionEvent } from 'react-native';

import { byKeys } from './byKeys';

const keys = { ArrowLeft: -1, ArrowUp: -1, ArrowRight: 1, ArrowDown: 1 };

/**
 * For the handle of something that is dragged into another place among its like: whoever can't drag moves it by the
 * actions of their screen reader or switch, or by the arrow keys.
 */
export function movable<Item>(items: Item[], item: Item, onMove: (items: Item[]) => void) {
  const place = items.indexOf(item);

  function move(step: number) {
    const neighbour = items[place + step];
    if (neighbour === undefined) return;
    const changed = new Map([
      [item, neighbour],
      [neighbour, item],
    ]);
    onMove(items.map((its) => changed.get(its) ?? its));
  }

  return {
    accessible: true,
    accessibilityRole: 'adjustable',
    'aria-valuemin': 1,
    'aria-valuemax': items.length,
    'aria-valuenow': place + 1,
    'aria-valuetext': `${place + 1} of ${items.length}`,
    accessibilityActions: [
      { name: 'decrement', label: 'Move earlier' },
      { name: 'increment', label: 'Move later' },
    ],
    onAccessibilityAction: ({ nativeEvent: { actionName } }: AccessibilityActionEvent) =>
      move(actionName === 'increment' ? 1 : -1),
    ...byKeys(keys, move),
  } as const;
}
