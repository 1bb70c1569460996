export { LinkPage } from './LinkPage';
