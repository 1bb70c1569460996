export { completionMail } from './mail';
export { OrderCompleteModal } from './OrderCompleteModal';
export { AppReviewModal } from './prompts/AppReviewModal';
export { ActionCompleteButtons } from './reviews';
export { useLateCompletion } from './useLateCompletion';
