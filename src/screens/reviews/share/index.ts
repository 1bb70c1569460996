export { ReviewImageGenerator } from './ReviewImageGenerator';
