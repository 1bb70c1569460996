/*
 * Shows a reduced commission as a small label, with a tooltip that explains it. The percentage is
 * worked out inside the store's selector from the commission passed in and the seller's record, so
 * the label follows a change of either.
 */
import { StyleSheet, Text } from 'react-native';

import type { Amount } from '@/core/records';
import { useSeller } from '@/core/store';
import { buttonStyles } from '@/core/theme';
import { Tooltip } from '@/widgets';

import { reducedCommission } from './rules';

/** Shown only for clients for whom the seller pays less than for others. */
export function CommissionChip({ commission }: { commission: Amount | undefined }) {
  const percent = useSeller((seller) => reducedCommission(commission, seller));
  // Compared with null and not just tested for truth: a commission of 0 would still be shown, as
  // "Commission-0%".
  if (percent === null) return null;
  return (
    <Tooltip
      text={`The commission for this client has been reduced to ${percent}%. All other clients are at 20% unless specified.`}
      accessibilityLabel={`Commission-${percent}%`}
      placement="bottom"
      style={[buttonStyles.labelBtnPrimary, styles.chip]}
    >
      <Text style={buttonStyles.btntxtExtraSmall}>{`Commission-${percent}%`}</Text>
    </Tooltip>
  );
}

const styles = StyleSheet.create({ chip: { alignSelf: 'flex-start', paddingVertical: 1 } });
