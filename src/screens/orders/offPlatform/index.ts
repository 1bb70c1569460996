export { CounterForm, CounterOTP } from './counter';
export { OTPOrderCount, QuietOrders, useQuietOrders, type QuietList } from './list';
export { OTPDetails } from './OTPDetails';
