import { ApiCall } from '@/core/api';
import type { PaymentPart } from '@/core/records';

import { BalanceCard } from './BalanceCard';
import type { RequestDialog } from './dialog';
import { PartList } from './PartList';
import { keyOf } from './rules';
import { trackRequest } from './trackRequest';
import { usePicked } from './usePicked';

interface Props extends RequestDialog {
  /** Those that the client hasn't paid. */
  parts: PaymentPart[];
}

/** Asks the client to pay further parts by card. */
export function RequestBalance({ order, billed, client, currency, parts, close }: Props) {
  const picked = usePicked();

  function request() {
    trackRequest(order, billed);
    return ApiCall.requestPaymentBalance({ ...keyOf(billed), invoice_details_ids: picked.ids });
  }

  return (
    <BalanceCard
      billed={billed}
      client={client}
      lacking={picked.ids ? undefined : 'Please select a payment to request'}
      request={request}
      close={close}
    >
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
