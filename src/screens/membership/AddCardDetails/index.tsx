/*
 * Shows a notice that asks the seller for a card, together with the dialog in which the card is
 * entered. One piece of state, `step`, drives the dialog: undefined keeps it shut, 'form' shows
 * the form and 'saved' the confirmation. The form reports success through `saved`, and `keepCard`
 * then marks the seller as having a card, either when the confirmation goes away or at once if
 * there is no open dialog to show it in.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import type { Id } from '@/core/api';
import { openSupport } from '@/core/helpers';
import { ShowMessage } from '@/core/notices';
import { getSeller, useSeller } from '@/core/store';
import { buttonStyles, layoutStyles } from '@/core/theme';
import { BusyButton, InPlaceNotice, ModalCard } from '@/widgets';

import { CardForm } from './CardForm';
import { CARD_SAVED, CardSaved } from './CardSaved';
import { keepCard } from './keepCard';

interface Props {
  /** The order's or the job's. */
  id: Id;
  pathname: '/orders-inquiries' | '/find-jobs';
}

/** Some sellers leave a card before they answer leads of high value. */
export function AddCardDetails({ id, pathname }: Props) {
  // `||` falls back for an empty sign as well as for a missing seller, so the amount in the text
  // below never stands without a currency.
  const sign = useSeller((seller) => seller?.currency_sign) || '$';
  const [step, setStep] = useState<'form' | 'saved'>();

  // The seller is read when the event is sent, without subscribing to the store. The form gets
  // this same function as `track`, so its events carry the same id and pathname as the one sent on
  // opening.
  const trackAddCardMixPanel = (action: string) =>
    MixPanelTrack.trackAddCard(getSeller()?.seller_id, id, action, pathname);

  function openCardModal() {
    setStep('form');
    trackAddCardMixPanel('View Pop Up');
  }

  // Leaving 'saved' this way also swaps `CardSaved` for the form's branch below. That unmounts it,
  // and its cleanup calls `keepCard`.
  const closeCardModal = () => setStep(undefined);
  // While the dialog is open, `keepCard` must not be called here: the changed seller could take
  // away the notice and the confirmation with it. Once it is closed, nothing is left to wait for,
  // so a message replaces the confirmation and the seller is changed straight away.
  function saved(isOpen: boolean) {
    if (isOpen) return setStep('saved');
    ShowMessage.message(CARD_SAVED);
    keepCard();
  }

  return (
    <InPlaceNotice title="Activate Access to High Value Clients">
      <ScrollView style={styles.text} nestedScrollEnabled>
        <Text style={layoutStyles.connectStripeInfoTxt}>
          Using Quellary invoices and paying commission to Quellary is mandatory for all jobs on the platform.
          To access high value clients, the system requires your debit/credit card as a security measure.
        </Text>
        <Text style={[layoutStyles.connectStripeInfoTxt, layoutStyles.mt10]}>
          Your credit card WILL NOT BE CHARGED unless this job is secured by you outside of Quellary invoicing
          and Quellary is denied commission. In an event of breach of the above, your card may be charged{' '}
          {sign}2000. Your credit card details will be held securely by Stripe. If you have any questions or
          concerns, please contact support.
        </Text>
      </ScrollView>
      <View style={styles.buttons}>
        <BusyButton
          label="Add Credit Card"
          onPress={openCardModal}
          style={buttonStyles.modalHalfbtn}
          textStyle={buttonStyles.btntxtSmall}
        />
        <BusyButton
          label="Contact Support"
          variant="btnUnderLine"
          onPress={openSupport}
          style={buttonStyles.modalHalfbtn}
          textStyle={[buttonStyles.btntxtSmall, layoutStyles.textDecorationUnderline]}
        />
      </View>
      <ModalCard
        visible={step !== undefined}
        waits
        onClose={closeCardModal}
        title={step === 'form' ? 'Add Card Details' : undefined}
        accessibilityLabel="Card Details"
      >
        {step === 'saved' ? (
          <CardSaved close={closeCardModal} />
        ) : (
          <CardForm track={trackAddCardMixPanel} cancel={closeCardModal} saved={saved} />
        )}
      </ModalCard>
    </InPlaceNotice>
  );
}

const styles = StyleSheet.create({
  text: { maxHeight: 200 },
  buttons: { flexDirection: 'row', alignItems: 'center' },
});
