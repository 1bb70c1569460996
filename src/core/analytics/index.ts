export { AnalyticsClient } from './client';
export { MixPanelTrack } from './track';
export { roleName, sellerFacts, sellerName } from './sellerFacts';
