import type { ComponentProps } from 'react';
import type { ScrollView } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

import { ScrollToContext, useScrolling } from './useScrollTo';

/** The scrolling body of a screen with inputs: keeps the one being typed in above the keyboard. */
export function ScreenScroll(props: Omit<ComponentProps<typeof ScrollView>, 'ref'>) {
  const { ref, scrollTo } = useScrolling();
  return (
    <ScrollToContext value={scrollTo}>
      <KeyboardAwareScrollView
        ref={ref}
        bottomOffset={24}
        bounces={false}
        keyboardShouldPersistTaps="handled"
        {...props}
      />
    </ScrollToContext>
  );
}
