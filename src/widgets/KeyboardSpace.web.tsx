import { View, type ViewProps } from 'react-native';

export function KeyboardSpace(props: ViewProps) {
  return <View {...props} />;
}
