/** Scrolls inside a sheet that can be dragged: the two touches don't get in each other's way. */
export { ScrollView as SheetScroll } from 'react-native-actions-sheet';
export { Menu } from './Menu';
export { Sheet } from './Sheet';
export { SheetClose } from './SheetClose';
export { hideSheet, showSheet } from './sheets';
