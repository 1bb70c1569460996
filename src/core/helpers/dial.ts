import { openOrTell } from './openOrTell';
import { plainDigits } from './plainDigits';

/** Hands a number to the phone. Older iPhones take none with blanks or brackets. */
export const dial = (number: string) => openOrTell(`tel:${plainDigits(number).replace(/[^+\d]/g, '')}`);
