import { useState } from 'react';

import { ApiCall } from '@/core/api';
import { useSend, type Task } from '@/core/hooks';
import { useIsHere } from '@/core/navigation';
import { ShowMessage } from '@/core/notices';
import type { Offer } from '@/core/records';
import { getSeller } from '@/core/store';
import { refusal, whatIsSent } from '@/screens/documents';
import { ofOrder, useOpenOrder } from '@/screens/openOrder';

import { countOf, offerByCount } from '../counts';
import { isDraft } from '../isDraft';
import { OfferConfirmationModal } from '../OfferConfirmationModal';
import { OfferSubmittedModal } from '../OfferSubmittedModal';
import { reloadChat } from '../reloadChat';
import { trackOffer } from '../track';

import { whyNotSubmit } from './rules';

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
  const { orderId, order, offers, refetchDocuments } = useOpenOrder();
  const what = whatIsSent('offer', orderId, offer && countOf(offer));
  const [send, busy, named] = useSend(`submission of ${what}`, { record: what, ...ofOrder(orderId) });
  const [isSent, setIsSent] = useState(false);
  const isHere = useIsHere();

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
    let now: Offer | undefined;
    async function look() {
      const found = await refetchDocuments();
      now = found && offerByCount(found.offers, count);
      return found;
    }
    const isWithClient = await once({
      content: submission,
      // It may have been submitted, or changed, on the web.
      trace: async () => (await look()) && null,
      async write() {
        const reason = whyNotSubmit(offer, now);
        return reason ? refusal(reason) : ApiCall.saveAndSubmitOffer(submission);
      },
      hasArrived: async () => (await look()) && now !== undefined && !isDraft(now),
    });
    if (!isWithClient) return;
    reloadChat();
    offers.change((listed) => listed.map((each) => (countOf(each) === count ? sent(each) : each)));
    if (isHere()) setIsSent(true);
    else ShowMessage.message(named('Your offer has been sent to the customer.'));
    void offers.reload();
  };

  return (
    <>
      <OfferConfirmationModal
        visible={offer !== undefined}
        busy={busy}
        onClose={onClose}
        onSubmit={() => void send(submit)}
      />
      <OfferSubmittedModal visible={isSent} onClose={() => setIsSent(false)} />
    </>
  );
}
