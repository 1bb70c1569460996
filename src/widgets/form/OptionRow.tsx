import { StyleSheet, Text } from 'react-native';

import { colors, layoutStyles, profileFormStyles } from '@/core/theme';

import { Checkable } from './Checkable';
import { CheckMark } from './CheckMark';

interface Props {
  label: string;
  onPress: () => void;
  role: 'radio' | 'checkbox';
  chosen: boolean;
  disabled?: boolean;
}

export const OptionRow = ({ label, onPress, role, chosen, disabled }: Props) => (
  <Checkable
    role={role}
    checked={chosen}
    accessibilityLabel={label}
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed, disabled && styles.off]}
  >
    <Text style={[profileFormStyles.amountRadioBtnTxt, styles.label, chosen && layoutStyles.semiBoldTxt]}>
      {label}
    </Text>
    {chosen && <CheckMark />}
  </Checkable>
);

/** Of one whose label fits on a line, at the reader's text size. */
export const heightOfRow = (fontScale: number) =>
  Math.max(52, 21 + profileFormStyles.amountRadioBtnTxt.lineHeight * fontScale);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 52,
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderDivisionColor,
  },
  label: { flex: 1 },
  pressed: { backgroundColor: colors.bgQuinary },
  off: { opacity: 0.4 },
});
