import { textOf } from '@/core/helpers/textOf';
import type { ServerText } from '@/core/records';

/** Texts that were written on the web site keep its way of writing "&". */
export const plainText = (text: ServerText | undefined) => textOf(text).replaceAll('&amp;', '&');
