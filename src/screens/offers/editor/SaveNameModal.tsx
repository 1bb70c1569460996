import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ApiCall } from '@/core/api';
import { useSend } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';
import type { Offer } from '@/core/records';
import { modalStyles } from '@/core/theme';
import {
  hasArrived,
  inDoubt,
  isSameButName,
  saveFirst,
  traceOf,
  type DocumentForm,
  type Opening,
} from '@/screens/documents';
import { ofOrder, useOpenOrder } from '@/screens/openOrder';
import { Question } from '@/widgets';

import { isDraft } from '../isDraft';

import type { Listed, OfferTerms } from './rules/terms';
import { trackOffers } from './track';
import { CONNECT_PAY } from './useSaveOffer';

interface Props {
  visible: boolean;
  offerTo: string;
  form: DocumentForm<OfferTerms>;
  opening: Opening<Listed, OfferTerms>;
  onClose: () => void;
  onSaved: () => void;
}

const SAVE_AND_SEND = 'Save & Send Offer - This will save the offer and send it to the client.';
const SAVE_ONLY =
  'Save Offer - This will save the offer with the new "To" field but will not send it to the client.';

/** Saves the addressee of an offer by itself. A client who has the offer already can get it once more. */
export function SaveNameModal({ visible, offerTo, form, opening, onClose, onSaved }: Props) {
  const { isStripeAccountCompleted, orderId } = useOpenOrder();
  const { edited, number } = opening.terms;
  const [send, busy] = useSend(opening.name, ofOrder(orderId));
  const [sendsEmail, setSendsEmail] = useState(false);
  const draft = !edited || isDraft(edited);

  function save(send_email: 0 | 1) {
    if (!isStripeAccountCompleted) return ShowMessage.message(CONNECT_PAY);
    if (send_email && !isSameButName(form.written, opening.stored!)) {
      onClose();
      return ShowMessage.message(saveFirst('offer'));
    }
    setSendsEmail(send_email === 1);
    void send(async (once) => {
      let offer: Offer | undefined;
      const isSaved = await once({
        content: [offerTo, send_email],
        // Otherwise the client would get the offer twice.
        isRepeatable: send_email === 0,
        async trace() {
          const now = await opening.ask(number);
          if (!now?.stored) return undefined;
          offer = now.terms.edited;
          const renamed = { ...now.stored, to: offerTo };
          form.expect(renamed, now.stored);
          return traceOf(renamed, number, now.stored, send_email === 1);
        },
        write: () =>
          ApiCall.updateOfferName({
            master_invoice_id: offer!.invoice_master_id!,
            master_quote_id: offer!.quote_master_id!,
            order_id: orderId,
            offer_to: offerTo,
            offer_count: number,
            draft: isDraft(offer!) ? 1 : 0,
            send_email,
          }),
        async hasArrived(sent) {
          const now = await opening.ask(sent.number);
          return now && hasArrived(sent, now.stored);
        },
        silence: inDoubt,
      });
      if (!isSaved) return;
      trackOffers(orderId, number, 'Save Offer Name');
      onSaved();
    });
  }

  const saveOnly = { label: 'Save Offer', onPress: () => save(0), busy: busy && !sendsEmail };
  const saveAndSend = {
    label: 'Save & Send Offer',
    onPress: () => save(1),
    busy: busy && sendsEmail,
    variant: 'btnSecondary' as const,
  };

  return (
    <Question
      visible={visible}
      onClose={onClose}
      title={'Edit the "To" field of the offer/invoice'}
      stacked
      answers={draft ? [saveOnly] : [saveAndSend, saveOnly]}
    >
      <View style={styles.texts}>
        {draft ? (
          <Text style={modalStyles.ModalInfoTxt}>{SAVE_ONLY}</Text>
        ) : (
          ['You have two options -', `1. ${SAVE_AND_SEND}`, `2. ${SAVE_ONLY}`].map((line) => (
            <Text key={line} style={modalStyles.ModalInfoTxt}>
              {line}
            </Text>
          ))
        )}
      </View>
    </Question>
  );
}

const styles = StyleSheet.create({ texts: { gap: 10, marginBottom: 15 } });
