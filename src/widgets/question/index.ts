export { Answers } from './Answers';
export { Question } from './Question';
