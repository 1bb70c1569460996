/*
 * Shows how far the seller has come towards Gold, and reports the same progress to analytics once
 * the figures are there.
 */
import { useEffect, useEffectEvent } from 'react';

import { MixPanelTrack } from '@/core/analytics';
import { useSeller } from '@/core/store';
import { goldCriteria } from '@/domain/levels';
import { CriteriaModal } from '@/widgets/criteria';

import { hasOrders, responseHours } from './rules';
import type { Figures } from './useFigures';

interface Props {
  title: string;
  figures: Figures;
  closeModal: () => void;
}

export function SuperArtistProgressModal({ title, figures: { levels, counts, gold }, closeModal }: Props) {
  const seller = useSeller();
  const isThere = gold.state === 'there';

  // Reads the levels and counts of the moment without depending on them. Only the figures' arrival
  // or a new seller's record sends an event.
  const seen = useEffectEvent(() => {
    const hours = responseHours(seller);
    // Zero hours is a real value and is reported, hence the comparison with undefined; without a
    // response rate nothing is sent.
    if (hours === undefined) return;
    MixPanelTrack.superArtistProgress(
      seller?.seller_id,
      levels.top_artist_tracking?.bad_reviews_count,
      counts.completedCount,
      hours,
      levels.top_artist_tracking?.otp_complete_rate_check,
      seller?.subscription_role ?? '',
      seller?.subscribed ?? '',
    );
  });
  useEffect(() => {
    if (isThere) seen();
  }, [isThere, seller]);

  const criteria = goldCriteria(levels, seller, hasOrders(counts));
  return (
    <CriteriaModal
      visible
      onClose={closeModal}
      levels={[{ name: 'Gold', title, criteria }]}
      load={gold}
      markSize={45}
    />
  );
}
