import { useSyncExternalStore, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { layer } from './layer';

const isCovered = () => layer.current().seen.length > 0;

/** Around the screens: while an overlay covers them, screen readers find nothing that can't be touched. */
export function Beneath({ children }: { children: ReactNode }) {
  const covered = useSyncExternalStore(layer.subscribe, isCovered);
  return (
    <View aria-hidden={covered} style={styles.fill}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
