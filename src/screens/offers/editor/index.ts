export { OfferView } from './OfferView';
