export { isBusy, sendingKey, sendOnce, subscribe, whenSent } from './running';
export { lookBack, settle, writeOnce, type Write } from './writeOnce';
