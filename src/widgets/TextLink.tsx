import { useRef } from 'react';
import { Text, type TextProps } from 'react-native';

import { isStray } from './secondTap';

/** Words to press, in the middle of a text or alone. As of any control, a double tap presses only what lay there. */
export function TextLink({ onPress, ...words }: TextProps) {
  const self = useRef(undefined);
  return (
    <Text
      accessibilityRole="link"
      onPress={onPress && ((event) => void (isStray(self, event) || onPress(event)))}
      {...words}
    />
  );
}
