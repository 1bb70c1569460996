import { ActivityIndicator, StyleSheet, Text } from 'react-native';

import { buttonStyles, colors, layoutStyles } from '@/core/theme';
import { Pressable } from '@/widgets';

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
    {/* Unseen while busy, it still gives the button its size. */}
    <Text style={[buttonStyles.StripeBtnTxt, styles.text, busy && styles.unseen]}>
      {label.split('*').map((part, place) => (
        <Text key={place} style={place % 2 === 1 && layoutStyles.boldTxt}>
          {part}
        </Text>
      ))}
    </Text>
    {busy && <ActivityIndicator size="small" color={colors.white} style={StyleSheet.absoluteFill} />}
  </Pressable>
);

const styles = StyleSheet.create({
  pressed: { opacity: 0.7 },
  text: { textAlign: 'center' },
  unseen: { opacity: 0 },
});
