export { CounterForm } from './CounterForm';
export { CounterOTP } from './CounterOTP';
