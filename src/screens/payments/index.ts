export { ConnectStripe } from './ConnectStripe';
export { PayoutAccountNotice } from './PayoutAccountNotice';
