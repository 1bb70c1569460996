import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { buttonStyles } from '@/core/theme';

import { BusyButton } from '../BusyButton';
import { useCardFoot } from '../useCardFoot';

export interface Answer {
  label: string;
  /** Without it the answer only closes, as the cross and the system's back do. */
  onPress?: () => void;
  /** While what it sends is on its way nothing else can be answered, and nothing closes. */
  busy?: boolean;
  disabled?: boolean;
  /** Unless it is one that can be given at any time: on a bad line another may take long. */
  anytime?: boolean;
  /** The main answer is `btnPrimary`, which is the one that does something unless this says otherwise. */
  variant?: 'btnPrimary' | 'btnSecondary' | 'btnTernary';
  textStyle?: StyleProp<TextStyle>;
}

interface Props {
  /** One or two. */
  answers: Answer[];
  onClose: () => void;
  /** One below the other, for labels that are too long to stand side by side. */
  stacked?: boolean;
}

export function Answers({ answers, onClose, stacked }: Props) {
  const isStacked = stacked ?? answers.length === 1;
  const waits = answers.some(({ busy }) => busy);
  return (
    <View {...useCardFoot()} style={!isStacked && styles.row}>
      {answers.map(({ label, onPress, busy = false, disabled = false, anytime, variant, textStyle }) => (
        <BusyButton
          key={label}
          label={label}
          variant={variant ?? (onPress || answers.length === 1 ? 'btnPrimary' : 'btnSecondary')}
          busy={busy}
          disabled={disabled || (waits && !busy && !anytime)}
          onPress={onPress ?? onClose}
          style={!isStacked && buttonStyles.modalHalfbtn}
          textStyle={textStyle}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
