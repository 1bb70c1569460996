export { ClaimCard } from './ClaimCard';
export { HandleCard } from './HandleCard';
