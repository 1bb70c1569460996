import { StyleSheet, Text, View } from 'react-native';

import { colors, fonts, layoutStyles } from '@/core/theme';
import { Pressable } from '@/widgets';

interface Props {
  disabled: boolean;
  onPress: () => void;
}

/** In the conversation: the seller has answered, and may answer again. */
export const Submitted = ({ disabled, onPress }: Props) => (
  <View style={styles.row}>
    <Text style={styles.pill}>Details Submitted</Text>
    <Pressable accessibilityRole="button" disabled={disabled} onPress={onPress}>
      <Text style={styles.link}>Resubmit Details</Text>
    </Pressable>
  </View>
);

const text = {
  ...layoutStyles.regularTxtExtraSmall,
  fontFamily: fonts.bodySemiBold,
  fontSize: fonts.paraSizeFive,
  lineHeight: fonts.lineHeightParaSizeFive,
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, marginTop: 8 },
  pill: {
    ...text,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 13,
    overflow: 'hidden',
    backgroundColor: colors.green,
    color: colors.black,
  },
  link: { ...text, color: colors.black, textDecorationLine: 'underline' },
});
