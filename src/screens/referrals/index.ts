export { ArtistReferral } from './ArtistReferral';
export { ReferralTracking } from './ReferralTracking';
