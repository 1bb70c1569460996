import { openOrTell } from './openOrTell';

/** Hands a number to the phone. Older iPhones take none with blanks or brackets. */
export const dial = (number: string) => openOrTell(`tel:${number.replace(/[^+\d]/g, '')}`);
