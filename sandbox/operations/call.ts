import { operation } from '../../src/core/api/operation';
import { operations } from '../../src/core/api/operations';
import type { Data } from '../data';
import type { Account } from '../data/accounts';

/** The app's operations and its uploads, which report their progress and so go their own way. */
export const served = {
  ...operations,
  uploadAttachment: operation('POST', 's3_img_quill'),
  addPortfolioImage: operation('POST', 'add_portfolio_images'),
  updatePortfolioImage: operation('POST', 'update_portfolio_images'),
};

export type OperationName = keyof typeof served;

/** What the app sends is checked where it matters. */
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
