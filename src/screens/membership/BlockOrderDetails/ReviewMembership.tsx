import { MixPanelTrack, sellerFacts } from '@/core/analytics';
import type { Lead } from '@/domain/tiers';
import { BusyButton } from '@/widgets';

import { goToSellerSite } from './goToSellerSite';

export function ReviewMembership({ lead }: { lead: Lead }) {
  function navigateToMembershipPage() {
    const [sellerId, , ...tier] = sellerFacts();
    const pathname = lead.type === 'jobs' ? '/find-jobs' : '/orders-inquiries';
    MixPanelTrack.trackReviewMembership(sellerId, ...tier, pathname, lead.type);
    goToSellerSite('/membership');
  }

  return <BusyButton label="Review Membership" onPress={navigateToMembershipPage} />;
}
