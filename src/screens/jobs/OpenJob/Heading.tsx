import { StyleSheet, View } from 'react-native';

import { headerStyles } from '@/core/theme';
import { HeaderTitle } from '@/widgets';

/** For sellers who have no lists to choose from. */
export const Heading = () => (
  <View style={[headerStyles.heading, styles.heading]}>
    <HeaderTitle>Find Jobs</HeaderTitle>
  </View>
);

// As high as the buttons that other sellers have beside it.
const styles = StyleSheet.create({ heading: { flex: 1, minHeight: 45 } });
