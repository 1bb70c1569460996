/*
 * Shows how far the seller has come towards Silver, by turning the figures and the seller's record
 * into criteria for the shared modal.
 */
import { useSeller } from '@/core/store';
import { silverCriteria } from '@/domain/levels';
import { CriteriaModal } from '@/widgets/criteria';

import type { Figures } from './useFigures';

interface Props {
  title: string;
  figures: Figures;
  closeModal: () => void;
}

/**
 * Visible for as long as it is mounted, so closing it is up to the owner, through `closeModal`.
 */
export function SilverArtistTrackingModal({ title, figures: { levels, silver }, closeModal }: Props) {
  const criteria = silverCriteria(levels, useSeller());
  return (
    <CriteriaModal
      visible
      onClose={closeModal}
      levels={[{ name: 'Silver', title, criteria }]}
      load={silver}
      markSize={45}
    />
  );
}
