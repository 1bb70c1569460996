import { removeQueryParams } from '@/core/helpers/removeQueryParams';
import type { SellerDetails } from '@/core/records';

import { wholeWords } from './words';

type Writer = Pick<SellerDetails, 'insta_link' | 'first_name' | 'last_name'>;

/** The seller's name on Instagram, from whatever they entered as their link there. */
function instagramHandle({ insta_link, first_name, last_name }: Writer) {
  const pieces = removeQueryParams((insta_link ?? '').toLowerCase()).split('/');
  const domain = pieces.findIndex((piece) => piece.includes('instagram.com'));
  const entered = domain < 0 ? pieces.findLast(Boolean) : pieces[domain + 1];
  const handle = entered?.trim().replace(/^@/, '') ?? '';
  // Of "N/A" only the "a" is left here, and "not yet" has a blank, as no handle.
  if (!/^[\w.]{3,}$/.test(handle) || handle === 'none') return '';
  // Cut from a message, their name would leave it without a signature.
  return wholeWords([handle]).test([first_name, last_name].join(' ')) ? '' : handle;
}

/** The seller's Instagram handle when the text holds it. */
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
