import { rowsOf, saysNone, type Response, type ServerReply } from '@/core/api';
import type { LinkvaleLink } from '@/core/records';

export interface LinkPage {
  /** Links and headings in the order in which they stand on the page. */
  rows: LinkvaleLink[];
  /** What the page says about the seller, and its colours. */
  account?: LinkvaleLink;
  /** The seller's handle; empty until one is claimed. */
  slug: string;
}

/** Nothing when the reply doesn't tell. `known` is the page as it was read last. */
export function pageOf(
  reply: Response<ServerReply<LinkvaleLink[]>> | undefined,
  known?: LinkPage,
): LinkPage | undefined {
  // The server refuses where there is no page yet. One that was there before hasn't gone: then something failed.
  if (saysNone(reply)) return known?.slug ? undefined : { rows: [], slug: '' };
  const all = rowsOf(reply);
  if (!all?.length) return undefined;
  const sorted = [...all].sort((a, b) => a.sequence_id - b.sequence_id);
  const account = sorted.find(({ type }) => type === 'account');
  return {
    rows: sorted.filter(({ type }) => type !== 'account'),
    account,
    slug: account?.slug ?? '',
  };
}

/** What finds a new row whose answer was lost. */
export interface Added {
  type: 'link' | 'heading';
  answers: { title: string; link: string };
  /** The ids of the rows that were there before it. */
  known: LinkvaleLink['id'][];
}

export const isAmong = (rows: LinkvaleLink[], { type, answers, known }: Added) =>
  rows.some((row) => row.type === type && row.title === answers.title && !known.includes(row.id));

/** After all others, also where a deletion has left a gap. */
export const nextPlace = (rows: LinkvaleLink[]) =>
  Math.max(rows.length, ...rows.map(({ sequence_id }) => sequence_id)) + 1;

/** The rows as the seller has sorted them, numbered anew. What has been added since stays at the end. */
export function sorted(rows: LinkvaleLink[], order: LinkvaleLink['id'][]) {
  const placeOf = ({ id }: LinkvaleLink) => (order.includes(id) ? order.indexOf(id) : order.length);
  return [...rows]
    .sort((a, b) => placeOf(a) - placeOf(b))
    .map((row, index) => ({ ...row, sequence_id: index + 1 }));
}

/** Also where others have been added or deleted since. */
export const isSorted = (rows: LinkvaleLink[], order: LinkvaleLink['id'][]) =>
  sorted(rows, order).every(({ id }, index) => id === rows[index]!.id);

/** The page after one of its rows, or its account, has changed. */
export const changed = (
  page: LinkPage,
  id: LinkvaleLink['id'],
  changes: Partial<LinkvaleLink>,
): LinkPage => ({
  ...page,
  rows: page.rows.map((row) => (row.id === id ? { ...row, ...changes } : row)),
  account: page.account?.id === id ? { ...page.account, ...changes } : page.account,
});

/** The row, or the account. */
export const recordIn = ({ rows, account }: LinkPage, id: LinkvaleLink['id']) =>
  [account, ...rows].find((each) => each?.id === id);

/** Whether these changes of a row, or of the account, have arrived. An empty text may come back as nothing. */
export function holds(page: LinkPage, id: LinkvaleLink['id'], changes: Partial<LinkvaleLink>) {
  const row = recordIn(page, id);
  const stored = { ...row, slug: page.slug };
  const names = Object.keys(changes) as (keyof LinkvaleLink)[];
  return !!row && names.every((name) => (stored[name] ?? '') === (changes[name] ?? ''));
}

export const isShown = ({ is_visible }: LinkvaleLink) => is_visible === 1;

/** A host, and behind it whatever links may hold. Both have accents in many countries. */
const address = /^((?:https?:\/\/)?([a-zÀ-ɏ\d.-]+)(?::\d+)?)((?:[/?#][\wÀ-ɏ.~:/?#[\]@!$&'()*+,;=%|-]*)?)$/i;

/** Some apps share a few words before the link. */
const withoutWords = (typed: string) => typed.replace(/^[^/]*\s(?=https?:\/\/)/i, '');

/**
 * The address that was typed, as the page takes it; nothing if it is none. Hosts are the same in any case. What stands
 * behind them isn't, in short links least of all.
 */
export function addressIn(typed: string) {
  const [, start, host, rest] = address.exec(withoutWords(typed).trim()) ?? [];
  return host && /[a-zÀ-ɏ\d]\.[a-z]{2}/i.test(host) ? start.toLowerCase() + rest : undefined;
}

/** What the page's address can't hold. */
export const refusedSigns = (handle: string) => handle.match(/[#./\\'"`!|,:;+*@()?^<=>$[\]~{}%]/g) ?? [];

/** Keyboards leave blanks behind a word, and no handle has any. */
export const handleOf = (typed: string) => typed.replace(/\s/g, '').toLowerCase();
