import { textOf } from './textOf';

/** People write their names as they like. */
export const capitalised = (name: string) =>
  textOf(name).replace(/(^|\s)\S/gu, (start) => start.toUpperCase());
