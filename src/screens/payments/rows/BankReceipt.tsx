import { StyleSheet, Text } from 'react-native';

import type { ServerText } from '@/core/records';
import { colors, fonts } from '@/core/theme';
import { openPaymentFile } from '@/screens/attachments';
import { Pressable } from '@/widgets';

interface Props {
  link: ServerText | undefined;
  label: string;
}

/** What the bank wrote about a transfer, if it is there. */
export function BankReceipt({ link, label }: Props) {
  if (!link) return null;
  return (
    <Pressable accessibilityRole="link" onPress={() => openPaymentFile(link)} style={styles.link}>
      <Text style={styles.text}>{label}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', marginBottom: 8 },
  text: { fontFamily: fonts.bodyMedium, fontSize: fonts.paraSizeFour, color: colors.blue },
});
