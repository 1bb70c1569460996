import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View, type RefreshControlProps } from 'react-native';

import { colors } from '@/core/theme';

/** How far a finger has to draw the list down. */
const ENOUGH = 70;

type Touch = React.TouchEvent<HTMLElement>;

function scrolledDown({ target, currentTarget }: Touch) {
  for (let at = target as HTMLElement | null; at && at !== currentTarget; at = at.parentElement) {
    if (at.scrollTop > 0) return true;
  }
  return false;
}

/** Browsers have no control of this kind: a finger that draws the top of the list down does the same. */
export function PullToRefresh({ refreshing, onRefresh, style, children }: RefreshControlProps) {
  const start = useRef<number | undefined>(undefined);
  const [pulled, setPulled] = useState(0);

  const touches = {
    onTouchStart: (event: Touch) => {
      start.current = refreshing || scrolledDown(event) ? undefined : event.touches[0].clientY;
    },
    onTouchMove: (event: Touch) => {
      if (start.current === undefined) return;
      const way = Math.max(0, event.touches[0].clientY - start.current);
      if (way !== pulled) setPulled(way);
    },
    onTouchEnd: () => {
      if (pulled >= ENOUGH) onRefresh?.();
      start.current = undefined;
      setPulled(0);
    },
  };

  return (
    <View style={style} {...(touches as object)}>
      {(refreshing || pulled > 0) && (
        <View style={[styles.sign, { opacity: refreshing ? 1 : Math.min(pulled / ENOUGH, 1) }]}>
          <ActivityIndicator accessibilityLabel="Refreshing" color={colors.primary} />
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  sign: { position: 'absolute', top: 12, left: 0, right: 0, zIndex: 1, alignItems: 'center' },
});
