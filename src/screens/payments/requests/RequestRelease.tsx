import { useState } from 'react';

import { MixPanelTrack } from '@/core/analytics';
import { accepted, ApiCall } from '@/core/api';
import { useSend } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';
import { getSeller, getState } from '@/core/store';
import { layoutStyles } from '@/core/theme';

import { explainPaymentStructure, PayoutOnHold } from '../PayoutOnHold';

import type { RequestDialog } from './dialog';
import { PartList } from './PartList';
import { RequestCard } from './RequestCard';
import { heldParts, referenceOf } from './rules';
import { usePicked } from './usePicked';

/** Asks the client to let go of what they have paid into escrow. */
export function RequestRelease({ billed, client, currency, close }: RequestDialog) {
  const picked = usePicked();
  const [isSent, setSent] = useState(false);
  const [send, busy] = useSend(`release request ${referenceOf(billed)}`);

  async function formSubmit() {
    const reply = await ApiCall.requestPayment({ invoice_details_ids: picked.ids });
    if (accepted(reply)) setSent(true);
    MixPanelTrack.requestToReleasePayment(
      billed.seller_id,
      getSeller()?.email,
      billed.order_id,
      referenceOf(billed),
      'submit request',
    );
  }

  function submit() {
    if (picked.ids) void send(formSubmit);
    else ShowMessage.message('Please select a payment to release');
  }

  function learnMore() {
    explainPaymentStructure('New Payment Structure');
    // There the article is a page below this dialog.
    if (getState().testMode) close();
  }

  return (
    <RequestCard
      title="Request to Release Held Payments"
      intro={`${client} will be notified of your request for payments held in escrow to be released.`}
      button={{ label: 'Request Payment Release', busy, onPress: submit }}
      sent={
        isSent
          ? {
              title: 'Your request has been sent.',
              texts: [
                `Fantastic! We've sent ${client} your request for payments in escrow to be released.`,
                `Note: Once released by ${client}, you'll receive payments into your bank account within 2-5 business days.`,
              ],
            }
          : undefined
      }
      close={close}
    >
      <PartList
        parts={heldParts(billed)}
        picked={picked}
        billed={billed}
        currency={currency}
        receive="You will be receive"
      />
      {billed.stripe_version_method === 'v3' && (
        <PayoutOnHold onLearnMore={learnMore} style={layoutStyles.mt10} />
      )}
    </RequestCard>
  );
}
