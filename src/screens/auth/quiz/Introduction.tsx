import { StyleSheet, View } from 'react-native';

import { BusyButton } from '@/widgets';

import { PageTitle } from '../PageTitle';

export const Introduction = ({ start }: { start: () => void }) => (
  <View style={styles.page}>
    <PageTitle
      title="Your profile has been approved by the team."
      info="Please take this short quiz to get yourself familiarized with the platform."
    />
    <BusyButton label="Start" onPress={start} style={styles.start} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center' },
  start: { marginTop: 30 },
});
