import type { operations } from '../../src/core/api/operations';
import type { Data } from '../data';
import type { Account } from '../data/accounts';

export type OperationName = keyof typeof operations;

// eslint-disable-next-line @typescript-eslint/no-explicit-any -- what the app sends is checked where it matters
type Body = any;

export interface Call {
  data: Data;
  now: Date;
  /** The address under which the app reached the marketplace. */
  origin: string;
  params: string[];
  query: Record<string, string>;
  body: Body;
  /** Missing only where an operation works without a sign-in. */
  seller: Account;
}

export type Handler = (call: Call) => unknown;
export type Handlers = Partial<Record<OperationName, Handler>>;

export const ok = (result: unknown = '') => ({ success: true, result, message: '' });
export const no = (message = '') => ({ success: false, result: '', message });

/** Ends a call with another status than 200. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}
