export { ConnectStripe } from './ConnectStripe';
export { PayoutAccountNotice } from './PayoutAccountNotice';
export { PayoutOnHold } from './PayoutOnHold';
export { RequestPaymentModal } from './requests/RequestPaymentModal';
export { ArtistPayment } from './rows/ArtistPayment';
export { ClientPayment } from './rows/ClientPayment';
