import { StyleSheet, Text, View } from 'react-native';

import { growth, layoutStyles } from '@/core/theme';
import { BusyButton } from '@/widgets';

export const ShippingPrompt = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.prompt}>
    <Text maxFontSizeMultiplier={growth.large} style={layoutStyles.regularTxtSmall}>
      So close! Add the tracking ID and make your customer&apos;s day. 🚚✨
    </Text>
    <BusyButton label="Update Shipping Information" onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({ prompt: { paddingHorizontal: 10, paddingTop: 8 } });
