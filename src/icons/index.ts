export type { IconProps } from './Drawing';
export * from './actions';
export * from './badges';
export * from './controls';
export * from './headers';
export * from './more';
export * from './navigation';
export * from './settings';
export * from './tabs';
