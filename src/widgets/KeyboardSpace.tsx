import type { ViewProps } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';

/** Fills the room that the keyboard leaves. */
export function KeyboardSpace(props: ViewProps) {
  return <KeyboardAvoidingView behavior="padding" {...props} />;
}
