import { useState } from 'react';
import { Keyboard } from 'react-native';

import { useSend } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';
import { priceOf, takeAllPayments, type Written } from '@/screens/documents';
import { useOpenOrder } from '@/screens/openOrder';

import { reloadChat } from '../reloadChat';
import { useLeadStatus } from '../status/useLeadStatus';
import { useOfferList } from '../useOfferList';

import type { Saved } from './OfferSummary';
import { problemOf } from './rules/saving';
import { trackCurrencyChange, trackOffers } from './track';
import { useOfferSending, type OfferToSend } from './useOfferSending';
import { whatIsSent } from './useOpening';

export const CONNECT_PAY = 'Please connect to Quellary Pay (Stripe) to continue adding/editing offer';

export interface Saving extends OfferToSend {
  onSaved: (saved: Saved) => void;
}

export function useSaveOffer({ onSaved, ...offer }: Saving) {
  const { form, terms, records } = offer;
  const { edited, number, currency } = terms;
  const { order_id } = records.order;
  const { isStripeAccountCompleted, dummyOrder } = useOpenOrder();
  const { quoted } = useLeadStatus();
  const refetchOfferList = useOfferList();
  const sendOffer = useOfferSending(offer);
  const [send, busy] = useSend(whatIsSent(order_id, edited && number));
  const [sending, setSending] = useState<0 | 1>();

  /** What would be sent, unless something is missing: then the seller knows. */
  function ready() {
    if (dummyOrder) return undefined;
    if (!isStripeAccountCompleted) return void ShowMessage.message(CONNECT_PAY);
    Keyboard.dismiss();
    const written = form.change(takeAllPayments);
    const problem = written && problemOf(written, priceOf(written, terms));
    if (problem) ShowMessage.message(problem);
    return problem ? undefined : written;
  }

  const save = (written: Written, draft: 0 | 1) =>
    send(async (once) => {
      setSending(draft);
      const count = await sendOffer(written, draft, once);
      const tracked = count ?? number;
      if (written.currency !== currency) trackCurrencyChange(order_id, tracked, currency, written.currency);
      trackOffers(order_id, tracked, draft ? 'Save As Draft' : 'Save and Submit');
      void refetchOfferList();
      if (count === undefined) return;

      ShowMessage.message(
        edited ? 'Your offer was saved successfully.' : 'Your offer was created and saved successfully.',
      );
      if (!draft) reloadChat();
      quoted(!edited);
      onSaved({ count, isDraft: draft === 1, isSent: draft === 0, price: priceOf(written, terms) });
    });

  return {
    ready,
    save,
    /** What is on its way: 1 a draft, 0 an offer to the client. */
    sending: busy ? sending : undefined,
  };
}
