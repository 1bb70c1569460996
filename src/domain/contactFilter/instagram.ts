import { removeQueryParams } from '@/core/helpers/removeQueryParams';
import type { SellerDetails } from '@/core/records';

import { wholeWords } from './words';

type Writer = Pick<SellerDetails, 'insta_link' | 'first_name' | 'last_name'>;

/** What follows Instagram's domain in links that aren't to somebody's profile. */
const ownPaths = ['p', 'reel', 'reels', 'stories', 'share', 'explore', 'accounts', 'direct', 'invites'];

/** The last piece of an entry that names somebody on Instagram. Links to other sites don't, nor does "N/A". */
function nameIn(entry: string) {
  const pieces = entry.split('/');
  const domain = pieces.findIndex((piece) => piece.includes('instagram.com'));
  if (domain >= 0) return ownPaths.includes(pieces[domain + 1]) ? undefined : pieces[domain + 1];
  const [name, ...others] = pieces.filter(Boolean);
  return others.length || name?.startsWith('www.') ? undefined : name;
}

/** The seller's name on Instagram, from whatever they entered as their link there. */
function instagramHandle({ insta_link, first_name, last_name }: Writer) {
  const entry = removeQueryParams((insta_link ?? '').toLowerCase()).trim();
  const handle = nameIn(entry)?.replace(/^@/, '') ?? '';
  // "Not yet" has a blank, as no handle, and "tba." ends as none does.
  if (!/^\w[\w.]+\w$/.test(handle)) return '';
  // Cut from a message, their name would leave it without a signature.
  if (wholeWords([handle]).test([first_name, last_name].join(' '))) return '';
  // "Private" and "none" are words that messages need.
  return /^[a-z]+$/.test(entry) ? `@${handle}` : handle;
}

/** The seller's Instagram handle when the text holds it, with the "@" where only that tells it from a word. */
export function handleInstagramUserName(text: string, seller: Writer): string | false {
  const handle = instagramHandle(seller);
  return handle !== '' && text.toLowerCase().includes(handle) && handle;
}

/**
 * The text without the handle where that stands by itself. Line breaks, typed or written as "<br>", stay, and
 * so does a mail address that begins with the handle: half an address would serve no one.
 */
export function withoutHandle(text: string, handle: string) {
  const { source, flags } = wholeWords([handle, `@${handle}`], { everyOne: true });
  const pattern = new RegExp(`${source}(?!@\\w)`, flags);
  return text
    .split('<br>')
    .map((line) => line.replace(pattern, ''))
    .join('<br>');
}
