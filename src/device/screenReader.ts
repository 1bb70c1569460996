import { AccessibilityInfo, Platform } from 'react-native';

/** Says something that has just come to whoever listens to the phone. */
export const say = (text: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });

/** For what appears in a live region: Android says it by itself. */
export function sayOnIPhone(text: string) {
  if (Platform.OS === 'ios') say(text);
}
