import { useState } from 'react';

import { accepted, ApiCall } from '@/core/api';
import { useSend } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';
import type { PaymentPart } from '@/core/records';

import { BalanceCard } from './BalanceCard';
import type { RequestDialog } from './dialog';
import { PartList } from './PartList';
import { keyOf, referenceOf } from './rules';
import { trackRequest } from './trackRequest';
import { usePicked } from './usePicked';

interface Props extends RequestDialog {
  /** Those that the client hasn't paid. */
  parts: PaymentPart[];
}

/** Asks the client to pay further parts by card. */
export function RequestBalance({ order, billed, client, currency, parts, close }: Props) {
  const picked = usePicked();
  const [isSent, setSent] = useState(false);
  const [send, busy] = useSend(`balance request ${referenceOf(billed)}`);

  async function handleRequestPayment() {
    trackRequest(order, billed);
    const reply = await ApiCall.requestPaymentBalance({ ...keyOf(billed), invoice_details_ids: picked.ids });
    if (accepted(reply)) setSent(true);
  }

  function submit() {
    if (picked.ids) void send(handleRequestPayment);
    else ShowMessage.message('Please select a payment to request');
  }

  return (
    <BalanceCard client={client} busy={busy} isSent={isSent} onPress={submit} close={close}>
      <PartList
        parts={parts}
        picked={picked}
        billed={billed}
        currency={currency}
        receive="You will receive"
      />
    </BalanceCard>
  );
}
