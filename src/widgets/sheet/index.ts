export { Sheet } from './Sheet';
export { hideSheet, showSheet } from './sheets';
