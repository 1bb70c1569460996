import { StyleSheet, Text, View } from 'react-native';

import { useSend } from '@/core/hooks';
import { colors, layoutStyles } from '@/core/theme';
import { AttachIcon, EyeIcon } from '@/icons';
import { IconButton } from '@/widgets';
import { useMark } from '@/widgets/spotlight';

import { Pencil } from './marks';

const kinds = {
  Attach: { thing: 'attachment', color: '#F7C9D4', icon: <AttachIcon width={22} height={22} /> },
  View: { thing: 'paper', color: '#CFE6F7', icon: <EyeIcon width={22} height={22} /> },
  Edit: { thing: 'form', color: colors.bgPrimary, icon: <Pencil size={22} color={colors.black} /> },
};

interface Props {
  label: keyof typeof kinds;
  /** The document, as in "quote 12-1". */
  of: string;
  onPress: () => Promise<unknown>;
}

/** A round button over its caption. */
export function SummaryButton({ label, of, onPress }: Props) {
  const { thing, color, icon } = kinds[label];
  const [run, busy] = useSend(`${thing} of ${of}`);
  const mark = useMark(label === 'Attach' ? 'attach' : undefined);
  return (
    <View style={styles.column}>
      <IconButton
        ref={mark}
        label={label}
        busy={busy}
        onPress={() => void run(onPress)}
        style={[styles.button, { backgroundColor: color }]}
      >
        {icon}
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
