import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import {
  buttonStyles,
  colors,
  fittingSize,
  fonts,
  invoiceQuoteCardStyles as card,
  layoutStyles,
} from '@/core/theme';
import { ArtistPayment, ClientPayment, PayoutOnHold } from '@/screens/payments';
import { BusyButton } from '@/widgets';

import { CardLine } from './CardLine';
import type { DocumentFacts } from './facts';

const HoldNote = () => (
  <View style={styles.box}>
    <PayoutOnHold style={layoutStyles.boldTxt} />
  </View>
);

interface Button {
  label: string;
  busy?: boolean;
  onPress: () => void;
}

export interface DocumentCardProps extends DocumentFacts {
  /** What the seller can ask the client for. */
  requests?: Button[];
  /** Opens its paper. */
  view: Button;
  /** Something that was chosen there is under way. */
  isBusy?: boolean;
  onMore: () => void;
}

export function DocumentCard({
  title,
  isDraft,
  isOnHold,
  currency,
  total,
  cut,
  payable,
  payments,
  requests = [],
  view,
  isBusy,
  onMore,
}: DocumentCardProps) {
  const { width } = useWindowDimensions();
  const amountSize = fittingSize(total, 0.85 * width - 45, card.invoiceQuoteAmount.fontSize);
  return (
    <View style={payments?.isPaid ? card.invoiceQuoteViewWrapperPaid : card.invoiceQuoteViewWrapper}>
      {isOnHold && <HoldNote />}
      <View style={card.invoiceQuoteViewItem}>
        <Text accessibilityRole="header" style={card.invoiceQuoteViewTitleID}>
          {title}
        </Text>
        {isDraft && <Text style={styles.draft}>Draft</Text>}
      </View>

      {/* As large as its line has room for. */}
      <Text allowFontScaling={false} style={[card.invoiceQuoteAmount, { fontSize: amountSize }]}>
        {currency ? <Text style={styles.currency}>{currency} </Text> : null}
        {total}
      </Text>
      <Text style={card.invoiceQuoteAmountInfoTxt}>Total Commission Amount</Text>
      <CardLine label="Less QLY Cut" currency={currency} amount={cut} />
      <CardLine label="Payable to Artist" currency={currency} amount={payable} />

      {payments && (
        <>
          <View style={card.borderBottomUI} />
          {payments.client.map((payment, index) => (
            <ClientPayment
              key={index}
              paymentItem={payment}
              indexToShow={index + 1}
              currency={currency}
              offerItem={payments.offer}
            />
          ))}
          {requests.map(({ label, onPress }) => (
            <BusyButton key={label} label={label} variant="requestPaymentbtn" onPress={onPress} />
          ))}
          <CardLine label="Client Balance" currency={currency} amount={payments.clientBalance} />
          {payments.payouts.length > 0 && <View style={card.borderBottomUI} />}
          {payments.payouts.map((payment, index) => (
            <ArtistPayment
              key={index}
              paymentItem={payment}
              paymentIndex={index + 1}
              currency={currency}
              offerItem={payments.offer}
            />
          ))}
          <CardLine label="Artist Balance" currency={currency} amount={payments.artistBalance} />
        </>
      )}

      <BusyButton {...view} variant="btnSecondary" textStyle={buttonStyles.btntxt} />
      <BusyButton label="More" busy={isBusy} onPress={onMore} style={buttonStyles.btnNoMargin} />
    </View>
  );
}

const styles = StyleSheet.create({
  currency: { fontSize: fonts.headingThree },
  draft: {
    alignSelf: 'center',
    backgroundColor: colors.bgPrimary,
    borderRadius: 20,
    overflow: 'hidden',
    paddingVertical: 2,
    paddingHorizontal: 12,
    fontFamily: fonts.bodySemiBold,
    fontSize: fonts.paraSizeFour,
    color: colors.secondaryBlack,
  },
  box: { borderWidth: 1, borderColor: colors.black, borderRadius: 5, padding: 10, marginBottom: 12 },
});
