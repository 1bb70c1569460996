export type { ScanEvent } from './rules';
export { TrackingDetails } from './TrackingDetails';
