export { OTPOrderCount } from './OTPOrderCount';
export { QuietOrders } from './QuietOrders';
export { useQuietOrders, type QuietList } from './useQuietOrders';
