/*
 * Tells the seller why a lead is held back. `BlockOrderDetails` first sees to it that the packages
 * are there for memberships that need them, then mounts `Reason`, which compares the tier with the
 * lead. A lead within reach of the tier gets a button, one beyond it only a text. For orders the
 * reason is also sent to analytics when `Reason` mounts.
 */
import { useEffect, useEffectEvent } from 'react';
import { Text } from 'react-native';

import { MixPanelTrack, sellerFacts } from '@/core/analytics';
import { useRecords } from '@/core/hooks';
import { getSeller, useSeller, useStore } from '@/core/store';
import { layoutStyles } from '@/core/theme';
import { isLeadAccessible, needsPackages, SubscriptionRole, type Lead } from '@/domain/tiers';
import { BusyButton, InPlaceNotice, NotKnown } from '@/widgets';

import { goToSellerSite } from './goToSellerSite';
import { PayAsYouGo } from './PayAsYouGo';

function ReviewMembership({ lead }: { lead: Lead }) {
  function navigateToMembershipPage() {
    const { seller_id, subscription_role, subscribed } = getSeller() ?? {};
    const pathname = lead.type === 'jobs' ? '/find-jobs' : '/orders-inquiries';
    MixPanelTrack.trackReviewMembership(seller_id, subscription_role, subscribed, pathname, lead.type);
    goToSellerSite('/membership');
  }

  return <BusyButton label="Review Membership" onPress={navigateToMembershipPage} />;
}

const FIND_JOBS =
  "On Quellary, the 'Find Jobs' feature is one way to connect with clients, but most projects happen through " +
  "client invitations. For these opportunities, membership isn't a factor, and you can be invited to projects " +
  'of any budget. A well-crafted profile is your best tool for attracting invitations.';

interface Props {
  lead: Lead;
}

/** Says why the seller's membership holds a lead back, and offers the way forward where there is one. */
export function BlockOrderDetails({ lead }: Props) {
  const isNeeded = useSeller((seller) => needsPackages(seller?.subscription_role));
  const packages = useRecords('packages');
  // A membership that doesn't need the packages gets its answer at once, even if the request for
  // them is slow or fails.
  return isNeeded && packages.state !== 'there' ? <NotKnown {...packages} /> : <Reason lead={lead} />;
}

/**
 * Must not be mounted before the packages it needs are there: it would judge the lead without
 * them, and the event, sent only on mount, could carry the wrong reason for good.
 */
function Reason({ lead }: Props) {
  const tier = useSeller((seller) => seller?.subscription_role);
  const isAccessible = useStore((state) => isLeadAccessible(tier, state.subscriptionDetails, lead));
  const paysPerLead = tier === SubscriptionRole.payAsYouGo;
  const isJob = lead.type === 'jobs';
  const kind = isJob ? 'Job' : 'Order';

  // As an effect event it reads the current values without making them dependencies, so a later
  // change of the seller or the packages doesn't send a second event.
  const opened = useEffectEvent(() => {
    if (isJob) return;
    // Matters only for an order beyond the tier: a customer of type 'high' gives 'customer_high',
    // any other 'budget_high'. An order within reach is reported as 'membership_block'.
    const budgetOrClient = lead.customerType === 'high' ? 'customer_high' : 'budget_high';
    // The seller's id is split off because the event takes the order's id between it and the other
    // facts.
    const [sellerId, ...facts] = sellerFacts();
    MixPanelTrack.orderMembershipBlock(
      sellerId,
      lead.id,
      ...facts,
      isAccessible ? 'membership_block' : budgetOrClient,
    );
  });
  useEffect(() => opened(), []);

  // The tier itself would allow this lead, so there is something the seller can do: buy it on pay
  // as you go, or review the membership.
  if (isAccessible) {
    return (
      <InPlaceNotice
        title={`Please review your membership to access this ${paysPerLead ? 'customer' : kind}.`}
      >
        {paysPerLead ? <PayAsYouGo lead={lead} /> : <ReviewMembership lead={lead} />}
      </InPlaceNotice>
    );
  }
  return isJob ? (
    <InPlaceNotice>
      <Text style={[layoutStyles.regularTxtSmall, layoutStyles.semiBoldTxt]}>{FIND_JOBS}</Text>
    </InPlaceNotice>
  ) : (
    <InPlaceNotice title={`This ${kind} is not within your current membership.`} />
  );
}
