import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { inOnePiece } from '@/core/helpers';
import type { LoadState } from '@/core/hooks';
import { buttonStyles, colors, layoutStyles } from '@/core/theme';

import { BusyButton } from '../BusyButton';
import { messageBoxHeight } from '../writing/MessageBox';

interface Props {
  state: LoadState;
  reload: () => unknown;
  /** On a page with margins of its own. */
  inPage?: boolean;
}

/** Stands in place of something small until that is known, first of all where the seller would write. */
export const NotKnown = ({ state, reload, inPage }: Props) => (
  <View style={[styles.row, inPage && styles.inPage]}>
    {state === 'failed' ? (
      <>
        <Text style={[layoutStyles.regularTxtSmall, styles.text]}>
          Check your connection {inOnePiece('and try again.')}
        </Text>
        <BusyButton
          label="Try again"
          onPress={() => void reload()}
          style={styles.button}
          textStyle={buttonStyles.btntxtSmall}
        />
      </>
    ) : (
      <ActivityIndicator accessibilityLabel="Loading" color={colors.primary} />
    )}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    // The message box will most likely take its place.
    minHeight: messageBoxHeight,
    paddingHorizontal: 20,
  },
  inPage: { paddingHorizontal: 0 },
  text: { flex: 1 },
  button: { width: 110, minHeight: 40 },
});
