import { useEffect, useState, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { onLook } from '@/device/appState';

interface Props {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** For data of cards and banks: the phone's app switcher would show them to anybody. */
export function Private({ style, children }: Props) {
  const [isSeen, setSeen] = useState(true);
  useEffect(() => onLook(setSeen), []);
  return (
    // Phones leave out a view that draws nothing. If this one came and went, fields and pages in it would begin anew.
    <View collapsable={false} style={[style, !isSeen && { opacity: 0 }]}>
      {children}
    </View>
  );
}
