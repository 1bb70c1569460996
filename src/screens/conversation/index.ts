export { embedded } from './embedded';
export { OrderConversation } from './OrderConversation';
