import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { MixPanelTrack, roleName } from '@/core/analytics';
import { accepted, ApiCall } from '@/core/api';
import { dayjs, momentText } from '@/core/dates';
import { useRemembered, useSend } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';
import type { SellerDetails } from '@/core/records';
import { buttonStyles, colors, fonts, layoutStyles } from '@/core/theme';
import { BusyButton } from '@/widgets';

import { mayAskForReview } from './rules';

/** Lets an artist who was turned down ask the marketplace to look at their profile again. */
export function AccountReview({ seller }: { seller: SellerDetails }) {
  const [opened] = useState(() => new Date());
  const [isSubmitted, setSubmitted] = useRemembered('isAccountReviewSubmitted');
  const [date, setDate] = useRemembered('accountReviewSubmittedDate');
  const [send, busy] = useSend('review request');

  if (isSubmitted === undefined || date === undefined) return null;
  if (!mayAskForReview(seller, { isSubmitted, date }, opened)) return null;

  const submitAccountReviewRequest = () =>
    send(async () => {
      if (!accepted(await ApiCall.sellerProfileReviewRequest())) return;
      await setDate(momentText(dayjs()));
      await setSubmitted('true');
      const { seller_id, first_name, email, seller_role } = seller;
      MixPanelTrack.sellerRequestProfileReview(seller_id, first_name, email, roleName(seller_role));
      ShowMessage.message('Request sent successfully, once activated, you will receive a notification.');
    });

  return (
    <View role="note" style={styles.box}>
      <Text style={styles.text}>Send a request for profile review</Text>
      <BusyButton
        label="Send Request"
        variant="btn"
        busy={busy}
        onPress={() => void submitAccountReviewRequest()}
        style={styles.button}
        textStyle={buttonStyles.btntxtSmallWhite}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 12,
    borderRadius: 10,
    backgroundColor: colors.peachColor,
  },
  text: {
    ...layoutStyles.regularTxtSmall,
    fontFamily: fonts.bodyMedium,
    color: colors.black,
    width: '55%',
    paddingRight: 10,
  },
  button: { width: '45%', minHeight: 40, paddingHorizontal: 4 },
});
