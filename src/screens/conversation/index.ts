export { OrderFiles } from './OrderFiles';
export { OrderConversation } from './OrderConversation';
