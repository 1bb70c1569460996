/*
 * Draws a card for each package that `cardsFor` lets through, and opens the progress modal for the
 * one whose tracking was asked for. The figures are loaded here, once, and handed to whichever
 * modal opens, while activation goes through `useActivation`. The chosen package is the only
 * state: setting it opens the modal, clearing it closes it.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import type { SubscriptionPackage } from '@/core/records';
import { useSeller } from '@/core/store';

import { SilverArtistTrackingModal } from '../progress/SilverArtistTrackingModal';
import { SuperArtistProgressModal } from '../progress/SuperArtistProgressModal';
import { useFigures } from '../progress/useFigures';

import { cardsFor } from './rules';
import { TierCard } from './TierCard';
import { useActivation } from './useActivation';

/** What each tier asks and gives, how far the seller is from it, and the way onto the first one. */
export function MembershipTiers({ packages }: { packages: SubscriptionPackage[] }) {
  const seller = useSeller();
  const figures = useFigures();
  const { activateMembership, busy } = useActivation();
  const [membershipDetail, setMembershipDetail] = useState<SubscriptionPackage>();

  function handleMembershipTrack(chosen: SubscriptionPackage) {
    // Figures that failed to load earlier are asked for again on each opening; the others are
    // kept.
    figures.loadAgain();
    // A role of null means Gold, which sends no event here.
    if (chosen.subscription_role_id !== null) MixPanelTrack.silverMembershipTrack(seller);
    setMembershipDetail(chosen);
  }

  // Gold's null role picks the super artist modal. With nothing chosen the comparison is with
  // undefined, so the other one is picked but not rendered.
  const TrackingModal =
    membershipDetail?.subscription_role_id === null ? SuperArtistProgressModal : SilverArtistTrackingModal;
  return (
    <View role="list">
      {cardsFor(seller, packages).map(({ offered, tier }) => (
        <TierCard
          key={offered.id}
          offered={offered}
          tier={tier}
          seller={seller}
          onTrack={() => handleMembershipTrack(offered)}
          onActivate={() => void activateMembership(offered)}
          busy={busy}
        />
      ))}
      {membershipDetail && (
        <TrackingModal
          title={`${membershipDetail.package_name} Progress`}
          figures={figures}
          closeModal={() => setMembershipDetail(undefined)}
        />
      )}
    </View>
  );
}
