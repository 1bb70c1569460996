export { savedParcel } from './parcel';
export { TrackingDetails } from './TrackingDetails';
export { useTracking } from './useTracking';
