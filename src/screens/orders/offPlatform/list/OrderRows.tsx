import { StyleSheet, View } from 'react-native';

import type { QuietOtpOrder } from '@/core/records';
import { useSeller } from '@/core/store';
import { colors, fonts, layoutStyles, modalStyles } from '@/core/theme';
import { hasQuietArtworks } from '@/domain/offPlatform';
import { InfoIcon } from '@/icons';
import { CentredText, IconButton } from '@/widgets';

import { QuietOrder, type QuietOrderActions } from './QuietOrder';

interface Props extends QuietOrderActions {
  orders: QuietOtpOrder[];
  onExplain: () => void;
}

export function OrderRows({ orders, onExplain, ...actions }: Props) {
  // Who makes no murals can't answer: they have no limit to win back.
  const mayAnswer = useSeller((seller) => !(seller && hasQuietArtworks(seller)));

  return (
    <View style={styles.list}>
      <View style={styles.head}>
        {mayAnswer && (
          <IconButton label="What this means" onPress={onExplain}>
            <InfoIcon width={20} height={20} filledColor={colors.black} />
          </IconButton>
        )}
        <CentredText accessibilityRole="header" style={[modalStyles.modalSecondaryTitleTxt, styles.title]}>
          Quiet Off-Platform Orders
        </CentredText>
      </View>
      <CentredText style={mayAnswer ? styles.request : styles.smallRequest}>
        Quiet Off-platform orders are the ones which are conversing outside the platform. Please bring the
        conversation back on the platform
      </CentredText>
      {mayAnswer && (
        <>
          <View style={styles.divider} />
          <CentredText style={layoutStyles.regularTxtSmall}>
            And use the below to update the status
          </CentredText>
        </>
      )}
      {orders.map((order) => (
        <QuietOrder key={order.order_id} order={order} mayAnswer={mayAnswer} {...actions} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  // Small enough to stand in one line with its mark.
  title: { flexShrink: 1, marginVertical: 8, fontSize: fonts.paraSizeOne },
  request: {
    ...layoutStyles.regularTxtSmall,
    textAlign: 'center',
    padding: 10,
    borderRadius: 5,
    overflow: 'hidden',
    backgroundColor: colors.sungoldColor,
    color: colors.black,
  },
  smallRequest: { ...layoutStyles.regularTxtExtraSmall, textAlign: 'center' },
  divider: { height: 1, backgroundColor: colors.borderDivisionColor },
});
