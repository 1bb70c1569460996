import { createContext, useContext, useLayoutEffect, type ComponentProps, type Ref } from 'react';
import { StyleSheet, type View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { buttonStyles, colors, profileFormStyles } from '@/core/theme';
import { platform } from '@/device/platform';

import { BusyButton } from './BusyButton';
import { ScreenFoot } from './ScreenFoot';

type Button = ComponentProps<typeof BusyButton>;

/**
 * A screen's frame ends it above the phone's own bar. Whoever reaches down to the edge calls this, and what it gives
 * once that is over.
 */
export const ReachToEdge = createContext(() => () => {});

interface Props {
  /** What the page is for. */
  main: Button;
  /** Stands before it. */
  other?: Button;
  ref?: Ref<View>;
}

/** The button along the foot of a page, or the two of them. */
export function FootButtons({ main, other, ref }: Props) {
  // On iOS the buttons themselves reach down to the edge; Android's own bar can be of any size.
  const { bottom } = useSafeAreaInsets();
  const reachToEdge = useContext(ReachToEdge);
  useLayoutEffect(reachToEdge, [reachToEdge]);
  return (
    <ScreenFoot
      ref={ref}
      style={[styles.bar, other && styles.ofTwo, platform === 'android' && { paddingBottom: bottom }]}
    >
      {other && <BusyButton variant="btnSecondary" {...other} style={styles.button} />}
      <BusyButton {...main} style={styles.button} />
    </ScreenFoot>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: colors.secondary },
  ofTwo: { backgroundColor: colors.white },
  button: { ...profileFormStyles.saveBtn, ...buttonStyles.noBorderRadius, flex: 1 },
});
