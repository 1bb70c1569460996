import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { buttonStyles, colors } from '@/core/theme';
import { platform } from '@/device/platform';

import { BusyButton } from './BusyButton';
import { ScreenFoot } from './ScreenFoot';

interface Props {
  close: string;
  onClose: () => void;
  apply: string;
  onApply: () => void;
  busy: boolean;
}

/** The two buttons along the foot of a page that opens over the app. */
export function FootAnswers({ close, onClose, apply, onApply, busy }: Props) {
  // On iOS the buttons themselves reach down to the edge; Android's own bar can be of any size.
  const { bottom } = useSafeAreaInsets();
  return (
    <ScreenFoot style={[styles.foot, platform === 'android' && { paddingBottom: bottom }]}>
      <BusyButton label={close} variant="btnSecondary" onPress={onClose} style={styles.button} />
      <BusyButton label={apply} busy={busy} onPress={onApply} style={styles.button} />
    </ScreenFoot>
  );
}

const styles = StyleSheet.create({
  foot: { flexDirection: 'row', backgroundColor: colors.white },
  button: {
    ...buttonStyles.btnHalf,
    ...buttonStyles.btnNoMargin,
    ...buttonStyles.noBorderRadius,
    minHeight: platform === 'ios' ? 70 : 50,
  },
});
