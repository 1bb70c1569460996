import { useState } from 'react';

import { ApiCall, rowsOf } from '@/core/api';
import { useSend, type Task } from '@/core/hooks';
import { useIsHere } from '@/core/navigation';
import { ShowMessage } from '@/core/notices';
import type { Offer } from '@/core/records';
import { getSeller } from '@/core/store';
import { offerCalls } from '@/domain/offerCalls';
import { whatIsSent } from '@/screens/documents';
import { ofOrder, useOpenOrder } from '@/screens/openOrder';

import { countOf, offerByCount } from '../counts';
import { OfferConfirmationModal } from '../OfferConfirmationModal';
import { OfferSubmittedModal } from '../OfferSubmittedModal';
import { reloadChat } from '../reloadChat';
import { trackOffer } from '../track';

import { choicesOf } from './rules';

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
    const isWithClient = await once({
      content: submission,
      trace: null,
      write: () => ApiCall.saveAndSubmitOffer(submission),
      async hasArrived() {
        const listed = rowsOf(await offerCalls(order).list(order.order_id));
        const found = listed && offerByCount(listed, count);
        return listed && found !== undefined && !choicesOf(found).submit;
      },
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
