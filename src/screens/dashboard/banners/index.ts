export { Banners } from './Banners';
export { NewLeadsStatus } from './NewLeadsStatus';
