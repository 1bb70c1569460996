import { StyleSheet, Text, View } from 'react-native';

import type { PaymentPart } from '@/core/records';
import { colors, fonts, layoutStyles } from '@/core/theme';
import { shownAmount } from '@/domain/money';
import { isHeld } from '@/domain/payments';
import { Checkable, TickBox } from '@/widgets/form';

import { AmountLine } from './AmountLine';
import { netOf, type Billed } from './rules';
import type { usePicked } from './usePicked';

interface Props {
  parts: PaymentPart[];
  picked: ReturnType<typeof usePicked>;
  billed: Billed;
  currency: string;
  /** Begins the sentence about what is left for the seller. */
  receive: string;
}

/** The parts of a document's price, for the seller to tick. */
export const PartList = ({ parts, picked, billed, currency, receive }: Props) =>
  parts.map((part) => {
    const { invoice_detail_id: id, item, amount } = part;
    const isPicked = picked.has(id);
    return (
      <Checkable
        key={id}
        role="checkbox"
        checked={isPicked}
        accessibilityLabel={`${item ?? ''}, ${currency} ${shownAmount(amount ?? 0)}`}
        onPress={() => picked.toggle(id)}
        style={styles.part}
      >
        <View style={styles.line}>
          <TickBox ticked={isPicked} />
          <AmountLine label={item ?? ''} currency={currency} amount={amount}>
            {isHeld(part) && <Text style={styles.hold}>Hold</Text>}
          </AmountLine>
        </View>
        <Text style={[layoutStyles.regularTxtExtraSmall, layoutStyles.textRight]}>
          {billed.stripe_version_method === 'v3'
            ? 'You will receive the payment after the QLY commission is deducted.'
            : `${receive}  ${currency} ${shownAmount(netOf(part, billed))}`}
        </Text>
      </Checkable>
    );
  });

const styles = StyleSheet.create({
  part: {
    gap: 6,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderDivisionColor,
  },
  line: { flexDirection: 'row', gap: 10 },
  hold: {
    backgroundColor: colors.secondary,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.black,
    borderRadius: 10,
    overflow: 'hidden',
    paddingHorizontal: 10,
    fontFamily: fonts.bodySemiBold,
    fontSize: fonts.paraSizeFive,
    lineHeight: fonts.lineHeightParaSizeFive,
    color: colors.black,
  },
});
