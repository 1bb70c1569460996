export type * from './jobs';
export type * from './offers';
export type * from './orders';
export type * from './profile';
