import { useState } from 'react';

import { ShowMessage } from '@/core/notices';
import { priceOf, type DocumentForm, type Written } from '@/screens/documents';
import { useOpenOrder } from '@/screens/openOrder';

import { reloadChat } from '../reloadChat';
import { useFollowingStatus } from '../status/useFollowingStatus';

import type { Saved } from './OfferSummary';
import type { OfferTerms } from './rules/terms';
import { trackCurrencyChange, trackOffers } from './track';

export const CONNECT_PAY = 'Please connect to Quellary Pay (Stripe) to continue adding/editing offer';

export interface Saving {
  form: DocumentForm<OfferTerms>;
  terms: OfferTerms;
  onSaved: (saved: Saved) => void;
}

export function useSaveOffer({ form, terms, onSaved }: Saving) {
  const { edited, number, currency } = terms;
  const { isStripeAccountCompleted, dummyOrder, orderId, refetchDocuments } = useOpenOrder();
  const { quoted } = useFollowingStatus();
  const [isDraft, setDraft] = useState(false);

  /** What would be sent, unless something is missing: then the seller knows. */
  function ready() {
    if (dummyOrder) return undefined;
    if (!isStripeAccountCompleted) return void ShowMessage.message(CONNECT_PAY);
    return form.ready();
  }

  function save(written: Written, asDraft: boolean) {
    setDraft(asDraft);
    form.save({ ...written, isDraft: asDraft }, async (count) => {
      const tracked = count ?? number;
      if (written.currency !== currency) trackCurrencyChange(orderId, tracked, currency, written.currency);
      trackOffers(orderId, tracked, asDraft ? 'Save As Draft' : 'Save and Submit');
      if (count === undefined) return void refetchDocuments();

      // Or an older sum would stand on its card.
      await refetchDocuments();
      ShowMessage.message(
        form.named(
          edited ? 'Your offer was saved successfully.' : 'Your offer was created and saved successfully.',
        ),
      );
      if (!asDraft) reloadChat();
      void quoted(!edited);
      onSaved({ count, isDraft: asDraft, isSent: !asDraft, price: priceOf(written, terms) });
    });
  }

  return {
    ready,
    save,
    /** What is on its way. */
    sending: form.busy ? (isDraft ? 'draft' : 'offer') : undefined,
  };
}
