import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { buttonStyles, colors } from '@/core/theme';
import { BusyButton } from '@/widgets';

import { DayHeader } from '../rows/DayHeader';

interface Props {
  older: 'idle' | 'loading' | 'failed';
  loadOlder: () => Promise<void>;
  /** Of the oldest row. */
  date: string | undefined;
  hasBar: boolean;
}

/** Stands above the oldest row. Its height is always the same, so that nothing moves when a page comes. */
export function Top({ older, loadOlder, date, hasBar }: Props) {
  return (
    <>
      <View style={[styles.room, hasBar && styles.belowBar]}>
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
      {date && <DayHeader date={date} />}
    </>
  );
}

const styles = StyleSheet.create({
  room: { height: 40, alignItems: 'center', justifyContent: 'flex-end' },
  belowBar: { height: 120 },
  retry: { width: 'auto', height: 36, marginVertical: 0, paddingHorizontal: 16 },
});
