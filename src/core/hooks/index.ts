export { useLoad, type Found, type LoadState, type Run } from './useLoad';
export { usePages } from './usePages';
export { useSend } from './useSend';
