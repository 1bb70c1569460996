import { MixPanelTrack } from '@/core/analytics';
import { ApiCall } from '@/core/api';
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
  const reference = referenceOf(billed);

  async function request() {
    const reply = await ApiCall.requestPayment({ invoice_details_ids: picked.ids });
    MixPanelTrack.requestToReleasePayment(
      billed.seller_id,
      getSeller()?.email,
      billed.order_id,
      reference,
      'submit request',
    );
    return reply;
  }

  function learnMore() {
    explainPaymentStructure('New Payment Structure');
    // There the article is a page below this dialog.
    if (getState().testMode) close();
  }

  return (
    <RequestCard
      what={`release request ${reference}`}
      billed={billed}
      client={client}
      title="Request to Release Held Payments"
      intro={`${client} will be notified of your request for payments held in escrow to be released.`}
      label="Request Payment Release"
      lacking={picked.ids ? undefined : 'Please select a payment to release'}
      request={request}
      sent={{
        title: 'Your request has been sent.',
        texts: [
          `Fantastic! We've sent ${client} your request for payments in escrow to be released.`,
          `Note: Once released by ${client}, you'll receive payments into your bank account within 2-5 business days.`,
        ],
      }}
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
