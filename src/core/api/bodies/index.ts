export type * from './offers';
