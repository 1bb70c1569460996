import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useSend } from '@/core/hooks';
import { layoutStyles } from '@/core/theme';
import { IconButton } from '@/widgets';

interface Props {
  label: string;
  color: string;
  onPress: () => Promise<unknown>;
  children: ReactNode;
}

/** A round button over its caption. */
export function SummaryButton({ label, color, onPress, children }: Props) {
  const [run, busy] = useSend(`${label} in the summary`);
  return (
    <View style={styles.column}>
      <IconButton
        label={label}
        busy={busy}
        onPress={() => void run(onPress)}
        style={[styles.button, { backgroundColor: color }]}
      >
        {children}
      </IconButton>
      <Text aria-hidden style={layoutStyles.regularTxtExtraSmall}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 6 },
  button: { alignItems: 'center', justifyContent: 'center', width: 50, height: 50, borderRadius: 25 },
});
