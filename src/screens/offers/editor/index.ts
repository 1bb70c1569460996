export { OfferView } from './OfferView';
export type { Seed } from './rules/open';
export { useOffers } from './useOffers';
