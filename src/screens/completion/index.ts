export { completionMail } from './mail';
export { OrderCompleteModal } from './OrderCompleteModal';
