import { ActivityIndicator, StyleSheet, Switch as Control, Text, View } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';

interface Props {
  label: string;
  /** A line under the label. */
  info?: string;
  value: boolean | undefined;
  onChange: (value: boolean) => void;
  /** A spinner stands in its place. */
  busy?: boolean;
  disabled?: boolean;
}

/** A setting that is on or off, its switch at the right. */
export const Switch = ({ label, info, value = false, onChange, busy, disabled }: Props) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <Text style={layoutStyles.primaryBoldText}>{label}</Text>
      {info && <Text style={layoutStyles.regularTxtExtraSmall}>{info}</Text>}
    </View>
    {busy ? (
      <ActivityIndicator accessibilityLabel={label} size="small" color={colors.primary} />
    ) : (
      <Control
        accessibilityLabel={label}
        accessibilityHint={info}
        value={value}
        disabled={disabled}
        onValueChange={onChange}
        trackColor={{ false: colors.stormColor, true: colors.primary }}
        thumbColor={colors.white}
        // The browser's control has a colour of its own for "on".
        {...({ activeThumbColor: colors.white } as object)}
        style={styles.control}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 15, minHeight: 50, marginTop: 12 },
  texts: { flex: 1 },
  control: { transform: [{ scale: 0.85 }] },
});
