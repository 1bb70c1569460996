export { OrderFiles } from './OrderFiles';
export { OrderConversation } from './OrderConversation';
export { Rehearsal } from './Rehearsal';
