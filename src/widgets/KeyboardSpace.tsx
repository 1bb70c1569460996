import { useContext } from 'react';
import type { ViewProps } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

export interface KeyboardSpaceProps extends ViewProps {
  /** What stands lowest in it keeps clear of the phone's edge: that room goes behind the keyboard. */
  clearOfEdge?: boolean;
}

/** Fills the room that the keyboard leaves, wherever on the screen it begins. */
export function KeyboardSpace({ clearOfEdge = false, ...view }: KeyboardSpaceProps) {
  const edge = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  return (
    <KeyboardAvoidingView
      behavior="padding"
      automaticOffset
      keyboardVerticalOffset={clearOfEdge ? -edge : 0}
      {...view}
    />
  );
}
