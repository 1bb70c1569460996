import { View } from 'react-native';

import type { KeyboardSpaceProps } from './KeyboardSpace';

export function KeyboardSpace({ clearOfEdge, ...view }: KeyboardSpaceProps) {
  return <View {...view} />;
}
