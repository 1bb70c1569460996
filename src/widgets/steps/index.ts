export { DottedLine } from './DottedLine';
export type { TrackedStep } from './StepMark';
export { StepTracker } from './StepTracker';
