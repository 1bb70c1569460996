/*
 * Shows the payout's worth, a coloured notice and the list of steps below it. The notice and the
 * steps are both worked out from the same timeline and the same moment, so they can't disagree
 * about how far the payment has come. The drawing of a single step is left to `TimelineStep`.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { serverDate } from '@/core/dates';
import type { Amount, PayoutTimeline, ServerDate } from '@/core/records';
import { actionSheetStyles, colors, fonts, layoutStyles } from '@/core/theme';
import { money, shownAmount } from '@/domain/money';
import { usePulse } from '@/widgets';
import { SheetScroll } from '@/widgets/sheet';

import { noticeOf } from './stage';
import { stepsOf } from './steps';
import { TimelineStep } from './TimelineStep';

interface Props {
  /** Without any fields for a bank transfer. */
  timeline: PayoutTimeline;
  /** A code, or an empty text. */
  currency: string;
  amount: Amount | undefined;
  /** When a bank transfer was made. */
  paidOn?: ServerDate;
}

/** How far a payment has come on its way from the client to the seller's bank. */
export function PaymentTracking({ timeline, currency, amount, paidOn }: Props) {
  // Taken once, when the component mounts. A later render keeps this moment, so a step doesn't
  // change its mark while the sheet is open.
  const [now] = useState(() => new Date());
  // One pulse for the whole list: two steps can be active at once, and sharing it keeps them in
  // time.
  const pulse = usePulse();
  const notice = noticeOf(timeline, now);
  const steps = stepsOf(timeline, serverDate(paidOn), now);
  // The amount is left out unless there is a currency and the sum isn't zero, so the header then
  // reads just "Payout"; with 'usd' it starts with "Payout: USD".
  const worth = currency && !money(amount).eq(0) ? `: ${currency.toUpperCase()} ${shownAmount(amount)}` : '';
  const colour = notice.isFailure && layoutStyles.whiteText;

  return (
    <SheetScroll style={styles.scroll} bounces={false} showsVerticalScrollIndicator={false}>
      <Text accessibilityRole="header" style={actionSheetStyles.paymentInfoTitleTxt}>
        {`Payout${worth}`}
      </Text>
      <View style={[styles.notice, { backgroundColor: notice.ground }]}>
        <Text style={[styles.noticeTitle, colour]}>{notice.title}</Text>
        {notice.text && <Text style={[layoutStyles.regularTxtExtraSmall, colour]}>{notice.text}</Text>}
      </View>
      <Text accessibilityRole="header" style={[layoutStyles.primaryBoldText, layoutStyles.mb10]}>
        Timeline
      </Text>
      {steps.map((step, place) => (
        <TimelineStep key={step.title} step={step} isLast={place === steps.length - 1} pulse={pulse} />
      ))}
    </SheetScroll>
  );
}

const styles = StyleSheet.create({
  scroll: { maxHeight: 450 },
  notice: { borderRadius: 8, padding: 12, marginTop: 10, marginBottom: 20, gap: 4 },
  noticeTitle: {
    fontFamily: fonts.bodySemiBold,
    fontSize: fonts.paraSizeThree,
    lineHeight: fonts.lineHeightParaSizeThree,
    color: colors.black,
  },
});
