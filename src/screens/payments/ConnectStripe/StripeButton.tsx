import { ActivityIndicator, Pressable, StyleSheet, Text } from 'react-native';

import { buttonStyles, colors, layoutStyles } from '@/core/theme';

interface Props {
  /** The parts between asterisks are bold: "Connect *(Stripe)*". */
  label: string;
  busy: boolean;
  onPress: () => void;
}

/** The payout button: it names the payment service in bold. */
export const StripeButton = ({ label, busy, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label.replaceAll('*', '')}
    aria-busy={busy}
    disabled={busy}
    onPress={onPress}
    style={({ pressed }) => [buttonStyles.StripeBtn, pressed && styles.pressed]}
  >
    {busy ? (
      <ActivityIndicator size="small" color={colors.white} />
    ) : (
      <Text style={buttonStyles.StripeBtnTxt}>
        {label.split('*').map((part, place) => (
          <Text key={place} style={place % 2 === 1 && layoutStyles.boldTxt}>
            {part}
          </Text>
        ))}
      </Text>
    )}
  </Pressable>
);

const styles = StyleSheet.create({ pressed: { opacity: 0.7 } });
