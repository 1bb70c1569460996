export { AddCardDetails } from './AddCardDetails';
export { Badges } from './Badges';
export { BlockOrderDetails } from './BlockOrderDetails';
export { ManageMembership } from './ManageMembership';
export { Membership } from './Membership';
