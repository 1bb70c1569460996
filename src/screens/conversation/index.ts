export { OrderConversation } from './OrderConversation';
