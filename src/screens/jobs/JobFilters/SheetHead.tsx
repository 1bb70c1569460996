/*
 * Shows the title of the sheet with a Clear All button at the other end. It holds no state: the
 * caller does the clearing and says through busy that it is under way.
 */
import { StyleSheet, View } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import { BusyButton, HeaderTitle } from '@/widgets';

interface Props {
  busy: boolean;
  onClear: () => void;
}

export const SheetHead = ({ busy, onClear }: Props) => (
  <View style={styles.head}>
    <HeaderTitle>Filters</HeaderTitle>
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

/**
 * The head has a least height, not a fixed one, so it can grow with large text.
 */
const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 60,
    paddingLeft: 20,
    paddingRight: 10,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderDivisionColor,
  },
  clear: { width: 'auto', minWidth: 100 },
});
