export { AnalyticsClient } from './client';
export { MixPanelTrack } from './track';
