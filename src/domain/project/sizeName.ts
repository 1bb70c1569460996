import type { ServerText } from '@/core/records';

/** As in "A3". Clients who choose "other" give width and height instead. */
export const sizeName = (type: ServerText | undefined) =>
  type && type.toLowerCase() !== 'other' ? type : '';
