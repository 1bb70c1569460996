export { rowsFor, type ChecklistRow } from './checklist';
export { profileScore } from './score';
