/*
 * Puts Close and Apply side by side and passes their presses on. Only Apply is given the busy
 * flag, so Close doesn't change while a request runs.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { buttonStyles, colors } from '@/core/theme';
import { platform } from '@/device/platform';
import { BusyButton } from '@/widgets';

interface Props {
  busy: boolean;
  onClose: () => void;
  onApply: () => void;
}

export function SheetFoot({ busy, onClose, onApply }: Props) {
  // On iOS the buttons themselves reach down to the edge; Android's own bar can be of any size.
  const { bottom } = useSafeAreaInsets();
  // On Android an inset of 24 adds 24 of padding under buttons that are 50 high.
  return (
    <View style={[styles.foot, platform === 'android' && { paddingBottom: bottom }]}>
      <BusyButton label="Close" variant="btnSecondary" onPress={onClose} style={styles.button} />
      <BusyButton label="Apply" busy={busy} onPress={onApply} style={styles.button} />
    </View>
  );
}

/**
 * In the button style the height follows the spreads, so it wins over a height that one of them
 * may bring.
 */
const styles = StyleSheet.create({
  foot: { flexDirection: 'row', backgroundColor: colors.white },
  button: {
    ...buttonStyles.btnHalf,
    ...buttonStyles.btnNoMargin,
    ...buttonStyles.noBorderRadius,
    height: platform === 'ios' ? 70 : 50,
  },
});
