export { GlobeButton } from './GlobeButton';
export { Header } from './Header';
export { OrderConversationRight } from './OrderConversationRight';
export { renderRightHeader, type RightHeaderKind } from './renderRightHeader';
export { SupportButton } from './SupportButton';
