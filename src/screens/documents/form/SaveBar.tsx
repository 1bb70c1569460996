import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { buttonStyles, colors } from '@/core/theme';
import { BusyButton } from '@/widgets';
import { useMark } from '@/widgets/spotlight';

type Button = ComponentProps<typeof BusyButton>;

/** The two buttons at the foot of the form. */
export function SaveBar({ left, right }: { left: Button; right: Button }) {
  const { bottom } = useSafeAreaInsets();
  const mark = useMark('saveButtons');
  return (
    <View ref={mark} style={[styles.bar, { paddingBottom: bottom }]}>
      <BusyButton variant="btnSecondary" {...left} style={styles.button} />
      <BusyButton {...right} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: colors.white },
  button: {
    ...StyleSheet.flatten([buttonStyles.btnNoMargin, buttonStyles.noBorderRadius]),
    flex: 1,
  },
});
