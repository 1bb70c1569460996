import type { Amount, ServerText } from '@/core/records';

/** An amount or a size as a field shows it. */
export const textOf = (value: Amount | undefined) => String(value ?? '');

/** What a text like "3,14" lists. */
export const listIn = (text: ServerText | undefined) => (text ?? '').split(',').filter(Boolean);
