import { useSyncExternalStore, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { layer } from './layer';
import { Reachable } from './Reachable';

const isCovered = () => layer.current().seen.length > 0;

/** Around the screens: while an overlay covers them, nobody comes to what can't be touched. */
export function Beneath({ children }: { children: ReactNode }) {
  const covered = useSyncExternalStore(layer.subscribe, isCovered);
  return (
    <Reachable reachable={!covered} style={styles.fill}>
      {children}
    </Reachable>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
