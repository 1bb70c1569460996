export { PaymentTracking } from './PaymentTracking';
export { PaymentTrackingLoader } from './PaymentTrackingLoader';
