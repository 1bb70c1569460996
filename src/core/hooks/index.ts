export { useForm } from './useForm';
export { useLoad, type Found, type LoadState, type Run } from './useLoad';
export { usePages } from './usePages';
export { useRecords } from './useRecords';
export { useSend } from './useSend';
