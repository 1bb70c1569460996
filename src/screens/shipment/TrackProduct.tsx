/*
 * Offers a button for tracking a shipment, next to a short text; what a press does is left to the
 * parent.
 */
import { StyleSheet, Text, View } from 'react-native';

import { buttonStyles, layoutStyles } from '@/core/theme';
import { BusyButton } from '@/widgets';

/** The strip above the message box. */
export const TrackProduct = ({ onPress }: { onPress: () => void }) => (
  <View style={[layoutStyles.customBorderTop, styles.strip]}>
    <Text style={[layoutStyles.regularTxtSmall, styles.text]}>Monitor Your Product Shipment</Text>
    <BusyButton
      label="Track Product"
      onPress={onPress}
      style={styles.button}
      textStyle={buttonStyles.btntxtSmall}
    />
  </View>
);

/**
 * The button keeps its width of 150, and the text wraps in what is left beside it and the gap of
 * 10.
 */
const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: '4%', gap: 10 },
  text: { flex: 1 },
  button: { width: 150, minHeight: 40 },
});
