import { Pressable, StyleSheet, Text } from 'react-native';

import { colors, layoutStyles, profileFormStyles } from '@/core/theme';

import { CheckMark } from './CheckMark';

interface Props {
  label: string;
  onPress: () => void;
  role?: 'button' | 'radio' | 'checkbox';
  chosen?: boolean;
  disabled?: boolean;
}

export const OptionRow = ({ label, onPress, role = 'button', chosen = false, disabled }: Props) => (
  <Pressable
    accessibilityRole={role}
    accessibilityLabel={label}
    aria-checked={role === 'button' ? undefined : chosen}
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed, disabled && styles.off]}
  >
    <Text style={[profileFormStyles.amountRadioBtnTxt, styles.label, chosen && layoutStyles.semiBoldTxt]}>
      {label}
    </Text>
    {chosen && <CheckMark />}
  </Pressable>
);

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
