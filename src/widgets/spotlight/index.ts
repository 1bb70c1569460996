export { useIsMarked, useMark, type Mark } from './marks';
export type { Side } from './place';
export { Spotlight } from './Spotlight';
