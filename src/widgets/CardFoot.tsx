import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { modalStyles } from '@/core/theme';

import { useScreenFoot } from './ScreenFoot';

/** What stays at the foot of a card: notices appear above it, wherever the card ends. */
export function CardFoot({ children }: { children: ReactNode }) {
  const window = useWindowDimensions();
  const view = useRef<View>(null);
  const [top, setTop] = useState(window.height);
  useScreenFoot(window.height - top);
  return (
    <View ref={view} onLayout={() => view.current?.measureInWindow((_, y) => setTop(y))} style={styles.foot}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { paddingVertical: 10, paddingHorizontal: modalStyles.modalView.paddingHorizontal },
});
