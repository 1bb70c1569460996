import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { SellerDetails } from '@/core/records';
import { colors, layoutStyles } from '@/core/theme';

import { Tooltip } from '../tooltip/Tooltip';

import { badgesOf } from './badges';

interface Props {
  sellerDetails: SellerDetails;
  source: 'dashboard' | 'portfolio';
}

const Chip = ({ tooltip, children }: { tooltip: string; children: ReactNode }) => (
  <Tooltip text={tooltip} style={styles.chip}>
    {children}
  </Tooltip>
);

/** The badges that a seller has earned. A press on one says its name. */
export function Badge({ sellerDetails, source }: Props) {
  const { shown, more } = badgesOf(sellerDetails, source, new Date());
  if (!shown.length) return null;
  return (
    <View style={styles.row}>
      {shown.map(({ tooltip, icon: Icon, size }) => (
        <Chip key={tooltip} tooltip={tooltip}>
          <Icon width={size} height={size} filledColor={colors.black} />
        </Chip>
      ))}
      {more > 0 && (
        <Chip tooltip="More Badges">
          <Text style={styles.more}>+{more}</Text>
        </Chip>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 6, rowGap: 8 },
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 28,
    height: 28,
    borderRadius: 7.5,
    backgroundColor: colors.stormColor,
  },
  more: { ...layoutStyles.regularTxtExtraSmall, ...layoutStyles.semiBoldTxt },
});
