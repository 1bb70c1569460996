export { useForm, type Form } from './useForm';
export { useLoad } from './useLoad';
export { useLoadSteps, type Found, type LoadState, type Run, type StepsRun } from './useLoadSteps';
export { usePages } from './usePages';
export { useRecords } from './useRecords';
export { useRemembered } from './useRemembered';
export { useSend, type Once, type Task } from './useSend';
export { useTurn } from './useTurn';
export { lookBack } from './writeOnce';
