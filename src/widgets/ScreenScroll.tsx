import type { ComponentProps } from 'react';
import type { ScrollView } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

/** The scrolling body of a screen with inputs: keeps the one being typed in above the keyboard. */
export function ScreenScroll(props: Omit<ComponentProps<typeof ScrollView>, 'ref'>) {
  return (
    <KeyboardAwareScrollView
      bottomOffset={24}
      bounces={false}
      keyboardShouldPersistTaps="handled"
      {...props}
    />
  );
}
