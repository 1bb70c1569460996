export { Invoice } from './panel';
