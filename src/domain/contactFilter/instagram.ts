import { removeQueryParams } from '@/core/helpers/removeQueryParams';

import { wholeWords } from './words';

/** The seller's name on Instagram, from whatever they entered as their link there. */
function instagramHandle(link: string | null | undefined) {
  const pieces = removeQueryParams((link ?? '').toLowerCase()).split('/');
  const domain = pieces.findIndex((piece) => piece.includes('instagram.com'));
  const handle = domain < 0 ? pieces.findLast(Boolean) : pieces[domain + 1];
  return handle?.replace(/^@/, '') ?? '';
}

/** The seller's Instagram handle when the text holds it. */
export function handleInstagramUserName(text: string, link: string | null | undefined): string | false {
  const handle = instagramHandle(link);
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
