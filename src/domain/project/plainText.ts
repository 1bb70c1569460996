import type { ServerText } from '@/core/records';

/** Texts that were written on the web site keep its way of writing "&". */
export const plainText = (text: ServerText | undefined) => (text ?? '').replaceAll('&amp;', '&');
