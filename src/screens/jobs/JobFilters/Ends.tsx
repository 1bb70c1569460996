import { StyleSheet, Text, View } from 'react-native';

import { layoutStyles } from '@/core/theme';

/** What stands below a slider, at its left and at its right. */
export const Ends = ({ texts: [low, high] }: { texts: (string | number)[] }) => (
  <View style={styles.row}>
    <Text style={layoutStyles.regularTxtSmall}>{low}</Text>
    <Text style={layoutStyles.regularTxtSmall}>{high}</Text>
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'space-between' } });
