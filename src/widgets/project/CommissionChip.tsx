import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';

import type { Amount } from '@/core/records';
import { buttonStyles } from '@/core/theme';

import { Tooltip } from '../tooltip/Tooltip';

interface Props {
  percent: Amount;
  textStyle?: StyleProp<TextStyle>;
}

/** What the seller pays for this client, if that is less than for others and they may know. */
export function CommissionChip({ percent, textStyle }: Props) {
  if (percent === null) return null;
  return (
    <Tooltip
      text={`The commission for this client has been reduced to ${percent}%. All other clients are at 20% unless specified.`}
      accessibilityLabel={`Commission-${percent}%`}
      placement="bottom"
      style={[buttonStyles.labelBtnPrimary, styles.chip]}
    >
      <Text style={[buttonStyles.btntxtExtraSmall, textStyle]}>{`Commission-${percent}%`}</Text>
    </Tooltip>
  );
}

const styles = StyleSheet.create({ chip: { alignSelf: 'flex-start', paddingVertical: 1 } });
