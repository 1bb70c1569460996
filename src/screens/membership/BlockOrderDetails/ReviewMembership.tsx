/*
 * A button that records from which kind of lead it was pressed and then takes the seller to the
 * membership page of the sellers' site.
 */
import { MixPanelTrack } from '@/core/analytics';
import { getSeller } from '@/core/store';
import type { Lead } from '@/domain/tiers';
import { BusyButton } from '@/widgets';

import { goToSellerSite } from './goToSellerSite';

export function ReviewMembership({ lead }: { lead: Lead }) {
  function navigateToMembershipPage() {
    const { seller_id, subscription_role, subscribed } = getSeller() ?? {};
    // Goes only into the event; the page that opens is the same for both kinds.
    const pathname = lead.type === 'jobs' ? '/find-jobs' : '/orders-inquiries';
    MixPanelTrack.trackReviewMembership(seller_id, subscription_role, subscribed, pathname, lead.type);
    goToSellerSite('/membership');
  }

  return <BusyButton label="Review Membership" onPress={navigateToMembershipPage} />;
}
