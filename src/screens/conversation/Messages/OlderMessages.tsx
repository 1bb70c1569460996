import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { buttonStyles, colors } from '@/core/theme';
import { BusyButton } from '@/widgets';

import type { Messages } from './useMessages';

interface Props {
  messages: Messages;
  hasBar: boolean;
}

/** Stands above the oldest row: the next page is on its way, or didn't come. */
export function OlderMessages({ messages: { older, loadOlder }, hasBar }: Props) {
  return (
    <View style={[styles.head, hasBar && styles.belowBar]}>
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
  head: { minHeight: 40, alignItems: 'center', justifyContent: 'flex-end' },
  belowBar: { height: 120 },
  retry: { width: 'auto', height: 36, marginVertical: 0, paddingHorizontal: 16 },
});
