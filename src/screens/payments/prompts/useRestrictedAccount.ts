import { ApiCall } from '@/core/api';
import { useLoad } from '@/core/hooks';
import { useSeller } from '@/core/store';
import { isRestricted, mayBeRestricted } from '@/domain/payoutRules';

async function ask() {
  const reply = await ApiCall.checkStripeStatus();
  if (!reply?.data?.success) return undefined;
  return Boolean(reply.data.result && isRestricted(reply.data.result));
}

/**
 * Whether the payment service has restricted the seller's account, asked anew at each visit of the screen.
 * Nothing until it has answered. A visit on a bad line doesn't take back what an earlier one has found.
 */
export function useRestrictedAccount() {
  const when = useSeller(mayBeRestricted);
  const { data, state } = useLoad(ask, { onFocus: true, when });
  return when && state !== 'failed' && data;
}
