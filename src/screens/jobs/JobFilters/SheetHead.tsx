import { StyleSheet, Text, View } from 'react-native';

import { colors, headerStyles, layoutStyles } from '@/core/theme';
import { BusyButton } from '@/widgets';

interface Props {
  busy: boolean;
  onClear: () => void;
}

export const SheetHead = ({ busy, onClear }: Props) => (
  <View style={styles.head}>
    <Text accessibilityRole="header" style={headerStyles.pageHeadingText}>
      Filters
    </Text>
    <BusyButton
      label="Clear All"
      variant="btnUnderLine"
      busy={busy}
      onPress={onClear}
      style={styles.clear}
      textStyle={[layoutStyles.primaryBoldText, layoutStyles.textDecorationUnderline]}
    />
  </View>
);

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 60,
    paddingLeft: 20,
    paddingRight: 10,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderDivisionColor,
  },
  clear: { width: 100 },
});
