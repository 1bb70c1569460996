import { AccessibilityInfo, type View } from 'react-native';

let last: View | null = null;

/** Phones don't tell where their screen reader is. Whoever has just pressed something is there. */
export function notePressed(control: View | null | undefined) {
  if (control) last = control;
}

export const focused = () => last;

/** Leads the screen reader to a view, or to the first thing in it that it reads. */
export function focusOn(view: View) {
  last = view;
  AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}

export const focusInside = focusOn;

/** A screen reader stays with a control that rests for a while. */
export function keepFocus(_control: View) {}
