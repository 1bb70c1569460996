export { Banners } from './Banners';
export { NewLeadsStatus } from './NewLeadsStatus';
export { useLastHeight } from './useLastHeight';
