import type { ComponentType } from 'react';

interface OfferViewProps {
  /** The number of the offer to change; missing for a new one. */
  offerCount: number | undefined;
  /** The offer that the seller goes on with, after it was saved. */
  onSaved: (offerCount: number) => void;
  onClose: () => void;
}

/** Writes an offer. Not there yet: until then nothing offers to make or change one. */
export const OfferView: ComponentType<OfferViewProps> | undefined = undefined;
