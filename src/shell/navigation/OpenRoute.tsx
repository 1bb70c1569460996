import { useRoute } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';

import { layoutStyles } from '@/core/theme';

import { titleOf } from './titles';

/** Stands in for a screen that isn't built yet: its title and nothing that pretends to work. */
export function OpenRoute() {
  return (
    <View style={styles.page}>
      <Text style={layoutStyles.pageTitleText}>{titleOf(useRoute())}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: 'white', padding: 20 },
});
