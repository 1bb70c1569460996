export { QuizModal } from './QuizModal';
