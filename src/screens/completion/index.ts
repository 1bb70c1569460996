export { completionMail } from './mail';
export { OrderCompleteModal } from './OrderCompleteModal';
export { AppReviewModal } from './prompts/AppReviewModal';
export { ActionCompleteButtons } from './reviews';
