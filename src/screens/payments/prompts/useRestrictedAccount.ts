import { ApiCall, resultOf } from '@/core/api';
import { useLoad } from '@/core/hooks';
import { useSeller } from '@/core/store';
import { isRestricted, mayBeRestricted } from '@/domain/payoutRules';

async function ask() {
  const account = resultOf(await ApiCall.checkStripeStatus());
  return Boolean(account && isRestricted(account));
}

/**
 * Whether the payment service has restricted the seller's account, asked anew at each visit of the screen.
 * Nothing until it has answered.
 */
export function useRestrictedAccount() {
  const when = useSeller(mayBeRestricted);
  const { data } = useLoad(ask, { onFocus: true, when });
  return when && data;
}
