import { StyleSheet, Text, View } from 'react-native';

import { useSend } from '@/core/hooks';
import { colors, layoutStyles } from '@/core/theme';
import { AttachIcon, EyeIcon } from '@/icons';
import { IconButton } from '@/widgets';
import { useMark } from '@/widgets/spotlight';

import { Pencil } from './marks';

const looks = {
  Attach: { color: '#F7C9D4', icon: <AttachIcon width={22} height={22} /> },
  View: { color: '#CFE6F7', icon: <EyeIcon width={22} height={22} /> },
  Edit: { color: colors.bgPrimary, icon: <Pencil size={22} color={colors.black} /> },
};

interface Props {
  label: keyof typeof looks;
  onPress: () => Promise<unknown>;
}

/** A round button over its caption. */
export function SummaryButton({ label, onPress }: Props) {
  const [run, busy] = useSend(`${label} in the summary`);
  const mark = useMark(label === 'Attach' ? 'attach' : undefined);
  const { color, icon } = looks[label];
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
