/*
 * A button that records the tap and sends the seller to the site where the lead can be bought. An
 * order has a page of its own, such as '/orders-inquiries/42' for the id 42, while all jobs share
 * '/find-jobs'.
 */
import { MixPanelTrack } from '@/core/analytics';
import { getSeller, useSeller } from '@/core/store';
import type { Lead } from '@/domain/tiers';
import { BusyButton } from '@/widgets';

import { goToSellerSite } from './goToSellerSite';

/** Leads to where a seller on pay as you go buys this one. */
export function PayAsYouGo({ lead }: { lead: Lead }) {
  // Changes only the label; the event and the destination are the same either way.
  const isActive = useSeller((seller) => seller?.subscribed === 'active');

  function modalVisibleHandler() {
    const { seller_id, subscription_role, subscribed } = getSeller() ?? {};
    const pathname = lead.type === 'jobs' ? '/find-jobs' : '/orders-inquiries';
    MixPanelTrack.trackPayg(
      seller_id,
      subscription_role,
      subscribed || '',
      lead.id,
      lead.type,
      'Redirect to Website',
      pathname,
    );
    goToSellerSite(lead.type === 'jobs' ? pathname : `${pathname}/${lead.id}`);
  }

  return <BusyButton label={isActive ? 'Upgrade Membership' : 'Access Lead'} onPress={modalVisibleHandler} />;
}
