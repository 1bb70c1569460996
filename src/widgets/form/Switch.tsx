import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';

import { Toggle, type ToggleProps } from './Toggle';

interface Props extends ToggleProps {
  /** A spinner stands in its place. */
  busy?: boolean;
}

/** A setting that is on or off, its switch at the right. */
export const Switch = ({ label, info, value, onChange, busy, disabled }: Props) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <Text style={layoutStyles.primaryBoldText}>{label}</Text>
      {info && <Text style={layoutStyles.regularTxtExtraSmall}>{info}</Text>}
    </View>
    {busy ? (
      <ActivityIndicator accessibilityLabel={label} size="small" color={colors.primary} />
    ) : (
      <Toggle label={label} info={info} value={value} onChange={onChange} disabled={disabled} />
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 15, minHeight: 50, marginTop: 12 },
  texts: { flex: 1 },
});
