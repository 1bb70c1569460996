import type { View } from 'react-native';

/** Browsers know where the focus is. */
export function notePressed() {}

export const focused = () =>
  document.activeElement === document.body ? null : (document.activeElement as unknown as View | null);

/** To a control or to the dialog in a view, unless the focus is there already, as in a field that asked for it. */
function take(place: HTMLElement) {
  if (place.contains(document.activeElement)) return;
  const target = place.querySelector<HTMLElement>('[role=dialog]') ?? place;
  if (target.tabIndex < 0) {
    target.tabIndex = -1;
    target.style.outline = 'none';
  }
  target.focus({ preventScroll: true });
}

export function focusOn(view: View) {
  const place = view as unknown as HTMLElement;
  take(place);
  // What fades in can't have it before that has begun.
  if (!place.contains(document.activeElement))
    place.addEventListener('animationstart', () => take(place), { once: true });
}
