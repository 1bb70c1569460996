import { useRef, useState } from 'react';

import { ApiCall } from '@/core/api';
import { useSend, useSettled, type Task } from '@/core/hooks';
import { useIsHere } from '@/core/navigation';
import { ShowMessage } from '@/core/notices';
import type { Offer } from '@/core/records';
import { getSeller } from '@/core/store';
import { refusal, whatIsSent } from '@/screens/documents';
import { ofOrder, useOpenOrder } from '@/screens/openOrder';

import { countOf } from '../counts';
import { OfferConfirmationModal } from '../OfferConfirmationModal';
import { OfferSubmittedModal } from '../OfferSubmittedModal';
import { reloadChat } from '../reloadChat';
import { trackOffer } from '../track';

import { whyNotSubmit } from './rules';
import { submissionOf, useSubmissions } from './useSubmissions';

const sent = (offer: Offer): Offer => ({
  ...offer,
  offer_items: offer.offer_items?.map((item) => ({ ...item, draft: 0 })),
  offer_deposits: offer.offer_deposits?.map((part) => ({ ...part, draft: 0 })),
});

interface Props {
  /** Missing while nothing is asked. */
  offer: Offer | undefined;
  onClose: () => void;
}

/** Sends a draft to the client. */
export function SubmitOffer({ offer, onClose }: Props) {
  const { orderId, order, offers } = useOpenOrder();
  const asked = offer && countOf(offer);
  const [send, busy, named] = useSend(submissionOf(orderId, asked), {
    record: whatIsSent('offer', orderId, asked),
    ...ofOrder(orderId),
  });
  /** As it stood on its card when the question came up, which covers what has changed since. */
  const [shown, setShown] = useState(offer);
  if (asked !== (shown && countOf(shown))) setShown(offer);
  const [isSent, setIsSent] = useState(false);
  const isHere = useIsHere();
  /** The seller hasn't left the question since they said yes. */
  const isAwaited = useRef(false);

  const submitting = useSubmissions();
  // Given up after a lost answer, it may go out all the same.
  useSettled(offer ? [] : (offers.data ?? []).map(submitting));

  const submit: Task = async (once) => {
    if (!offer || !order) return;
    const count = countOf(offer);
    trackOffer(order, count, 'Save and Submit');
    const submission = {
      draft: 0 as const,
      invoice_master_id: offer.invoice_master_id!,
      quote_master_id: offer.quote_master_id!,
      offer_no: count,
      order_id: order.order_id,
      seller_id: getSeller()!.seller_id,
    };
    const { look, now, hasArrived } = submitting(offer);
    const isWithClient = await once({
      content: submission,
      // It may have been submitted, or changed, on the web.
      trace: async () => (await look()) && null,
      async write() {
        const reason = whyNotSubmit(shown!, now());
        return reason ? refusal(reason) : ApiCall.saveAndSubmitOffer(submission);
      },
      hasArrived,
    });
    if (!isWithClient) return;
    reloadChat();
    offers.change((listed) => listed.map((each) => (countOf(each) === count ? sent(each) : each)));
    if (isAwaited.current && isHere()) setIsSent(true);
    else ShowMessage.message(named('Your offer has been sent to the customer.'));
    void offers.reload();
  };

  return (
    <>
      <OfferConfirmationModal
        visible={offer !== undefined}
        currency={offer?.currency ?? ''}
        total={offer?.total ?? 0}
        busy={busy}
        onClose={() => {
          isAwaited.current = false;
          onClose();
        }}
        onSubmit={() => {
          isAwaited.current = true;
          void send(submit);
        }}
      />
      <OfferSubmittedModal visible={isSent} onClose={() => setIsSent(false)} />
    </>
  );
}
