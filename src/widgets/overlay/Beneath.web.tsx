import { useLayoutEffect, useRef, useSyncExternalStore, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { layer } from './layer';

const isCovered = () => layer.current().seen.length > 0;

/**
 * Around the screens: while an overlay covers them, the keyboard and screen readers find only what can be
 * touched. Then the focus is back where it was.
 */
export function Beneath({ children }: { children: ReactNode }) {
  const covered = useSyncExternalStore(layer.subscribe, isCovered);
  const view = useRef<View>(null);

  useLayoutEffect(() => {
    const screens = view.current as unknown as HTMLElement;
    if (!covered) return;
    const focused = document.activeElement as HTMLElement | null;
    screens.inert = true;
    return () => {
      screens.inert = false;
      if (document.activeElement === document.body) focused?.focus({ preventScroll: true });
    };
  }, [covered]);

  return (
    <View ref={view} aria-hidden={covered} style={styles.fill}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
