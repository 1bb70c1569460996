import { StyleSheet, Text, View } from 'react-native';

import { colors, growth, layoutStyles } from '@/core/theme';

export function Separator() {
  return (
    <View style={styles.row}>
      <View style={styles.rule} />
      <Text maxFontSizeMultiplier={growth.large} style={layoutStyles.regularTxtSmall}>
        OR
      </Text>
      <View style={styles.rule} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: 8 },
  rule: { flex: 1, height: 1, backgroundColor: colors.bgPrimary },
});
