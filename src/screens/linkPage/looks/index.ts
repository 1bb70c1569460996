export { Looks } from './Looks';
