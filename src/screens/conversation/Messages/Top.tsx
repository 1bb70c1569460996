import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { buttonStyles, colors } from '@/core/theme';
import { BusyButton } from '@/widgets';

interface Props {
  older: 'idle' | 'loading' | 'failed';
  loadOlder: () => Promise<void>;
  hasBar: boolean;
}

/** Stands above the oldest row. */
export function Top({ older, loadOlder, hasBar }: Props) {
  return (
    <View style={[hasBar && styles.belowBar, older !== 'idle' && styles.room]}>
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
  belowBar: { paddingTop: 80 },
  room: { alignItems: 'center', paddingVertical: 4 },
  retry: { width: 'auto', height: 36, marginVertical: 0, paddingHorizontal: 16 },
});
