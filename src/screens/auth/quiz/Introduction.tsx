import { StyleSheet, Text, View } from 'react-native';

import { layoutStyles } from '@/core/theme';
import { BusyButton } from '@/widgets';

export const Introduction = ({ start }: { start: () => void }) => (
  <View style={styles.page}>
    <Text accessibilityRole="header" style={layoutStyles.pageTitleText}>
      Your profile has been approved by the team.
    </Text>
    <Text style={[layoutStyles.pageTitleInfoText, layoutStyles.mb20]}>
      Please take this short quiz to get yourself familiarized with the platform.
    </Text>
    <BusyButton label="Start" onPress={start} />
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center' } });
