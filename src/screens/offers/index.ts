export { OfferView } from './editor';
export { Invoice } from './panel';
