import { StyleSheet, Text } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import { Checkable } from '@/widgets/form';
import { CheckMark } from '@/widgets/form/CheckMark';

interface Props {
  label: string;
  role: 'checkbox' | 'radio';
  isChosen: boolean;
  onPress: () => void;
}

export const FilterRow = ({ label, role, isChosen, onPress }: Props) => (
  <Checkable role={role} checked={isChosen} accessibilityLabel={label} onPress={onPress} style={styles.row}>
    <CheckMark color={isChosen ? colors.primary : colors.bgPrimary} />
    <Text style={[layoutStyles.regularTxtSmall, styles.text, isChosen && styles.chosen]}>{label}</Text>
  </Checkable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderDivisionColor,
  },
  text: { flex: 1 },
  chosen: { ...layoutStyles.semiBoldTxt, color: colors.primary },
});
