export { Dashboard } from './Dashboard';
export { ProgressCalculator } from './ProgressCalculator';
