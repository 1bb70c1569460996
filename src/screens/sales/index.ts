export { Sales } from './Sales';
export { SalesDetails } from './SalesDetails';
