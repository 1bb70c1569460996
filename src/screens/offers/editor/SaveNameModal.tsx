import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ApiCall } from '@/core/api';
import { useSend } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';
import type { Offer } from '@/core/records';
import { modalStyles } from '@/core/theme';
import { contentOf, type Opening } from '@/screens/documents';
import { ofOrder, useOpenOrder } from '@/screens/openOrder';
import { Question } from '@/widgets';

import { countOf } from '../counts';

import { isDraft, type Listed, type OfferTerms } from './rules/terms';
import { trackOffers } from './track';
import { CONNECT_PAY } from './useSaveOffer';

interface Props {
  visible: boolean;
  offerTo: string;
  offerData: Offer;
  opening: Opening<Listed, OfferTerms>;
  onClose: () => void;
  onSaved: () => void;
}

const SAVE_AND_SEND = 'Save & Send Offer - This will save the offer and send it to the client.';
const SAVE_ONLY =
  'Save Offer - This will save the offer with the new "To" field but will not send it to the client.';

/** Saves the addressee of an offer by itself. A client who has the offer already can get it once more. */
export function SaveNameModal({ visible, offerTo, offerData, opening, onClose, onSaved }: Props) {
  const { isStripeAccountCompleted, orderId } = useOpenOrder();
  const count = countOf(offerData);
  const [send, busy] = useSend(opening.name, ofOrder(orderId));
  const [sendsEmail, setSendsEmail] = useState(false);
  const draft = isDraft(offerData);

  function save(send_email: 0 | 1) {
    if (!isStripeAccountCompleted) return ShowMessage.message(CONNECT_PAY);
    setSendsEmail(send_email === 1);
    const name = {
      master_invoice_id: offerData.invoice_master_id!,
      master_quote_id: offerData.quote_master_id!,
      order_id: orderId,
      offer_to: offerTo,
      offer_count: count,
      draft: draft ? (1 as const) : (0 as const),
      send_email,
    };
    void send(async (once) => {
      const content = contentOf({ ...opening.stored!, to: offerTo });
      const isSaved = await once({
        content: [content, send_email],
        trace: { number: count, content },
        // Otherwise the client would get the offer twice.
        isRepeatable: send_email === 0,
        write: () => ApiCall.updateOfferName(name),
        hasArrived: opening.hasArrived,
      });
      if (!isSaved) return;
      trackOffers(orderId, count, 'Save Offer Name');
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
