import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import { Tick } from '@/widgets/form';

interface Props {
  title: string;
  info: string;
  value: boolean | undefined;
  onChange: (value: boolean) => void;
  disabled?: boolean;
  /** A spinner stands in place of the box. */
  busy?: boolean;
}

export const Subscription = ({ title, info, busy, ...tick }: Props) => (
  <View style={styles.subscription}>
    <Text style={layoutStyles.primaryBoldText}>{title}</Text>
    <Text style={layoutStyles.regularTxtExtraSmall}>{info}</Text>
    <View style={styles.control}>
      {busy ? (
        <ActivityIndicator accessibilityLabel={title} size="small" color={colors.primary} />
      ) : (
        <Tick {...tick} small label="Subscribe" accessibilityLabel={`Subscribe: ${title}`} />
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  subscription: { marginTop: 12 },
  control: { alignItems: 'flex-start', justifyContent: 'center', minHeight: 56 },
});
