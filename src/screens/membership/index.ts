export { AddCardDetails } from './AddCardDetails';
export { BlockOrderDetails } from './BlockOrderDetails';
