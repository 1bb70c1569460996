export { ConnectStripe } from './ConnectStripe';
