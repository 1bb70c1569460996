import { textOf } from '@/core/helpers';
import type { ListState } from '@/core/store';
import { SubscriptionRole } from '@/domain/tiers';

const DIALLING_COUNTRIES = ['united states', 'canada'];

/** These sellers call through the phone itself: the app only learns that they have been at it. */
export function dialsOut({
  sellerDetails: [seller],
  testMode,
}: Pick<ListState, 'sellerDetails' | 'testMode'>) {
  const country = textOf(seller?.country_name).toLowerCase();
  return (
    DIALLING_COUNTRIES.includes(country) &&
    seller?.subscription_role !== SubscriptionRole.payAsYouGo &&
    !testMode
  );
}
