import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { buttonStyles, colors } from '@/core/theme';
import { BusyButton } from '@/widgets';

interface Props {
  older: 'idle' | 'loading' | 'failed';
  loadOlder: () => Promise<void>;
  covered: number;
}

/** Stands above the oldest row. */
export function Top({ older, loadOlder, covered }: Props) {
  return (
    <View style={[older !== 'idle' && styles.room, { paddingTop: covered }]}>
      {older === 'loading' && <ActivityIndicator accessibilityLabel="Loading" color={colors.primary} />}
      {older === 'failed' && (
        <BusyButton
          label="Load older messages"
          variant="btnSecondary"
          onPress={() => void loadOlder()}
          style={styles.retry}
          textStyle={buttonStyles.btntxtExtraSmall}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  room: { alignItems: 'center', paddingVertical: 4 },
  retry: { width: 'auto', minHeight: 36, marginVertical: 0, paddingHorizontal: 16 },
});
