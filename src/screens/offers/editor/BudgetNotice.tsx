import { StyleSheet, Text, View } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';

export const BudgetNotice = () => (
  <View role="note" style={styles.card}>
    <Text style={[layoutStyles.regularTxtSmall, layoutStyles.semiBoldTxt]}>
      This invoice amount seems lower than expected, coming in under budget. Are you sure this covers
      everything? If so, it could be a fantastic deal for the customer! 😀
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: { padding: 15, marginTop: 15, borderRadius: 6, backgroundColor: colors.peachColor },
});
