export { GlobeButton } from './GlobeButton';
export { HeaderButton } from './HeaderButton';
export { HeaderWithProgressMeterRight } from './HeaderWithProgressMeterRight';
export { OrderConversationRight } from './OrderConversationRight';
export { PDFScreenRightHeader } from './PDFScreenRightHeader';
export { renderRightHeader, type RightHeaderKind } from './renderRightHeader';
export { StallwickRightHeader } from './StallwickRightHeader';
export { TransactionsRightHeader } from './TransactionsRightHeader';
