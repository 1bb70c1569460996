export { TrackingDetails } from './TrackingDetails';
