export { CriteriaModal } from './CriteriaModal';
export { CTAOrdersList } from './CTAOrdersList';
