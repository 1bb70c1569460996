import { LinkifyIt } from 'linkify-it';
import tlds from 'tlds';

const finder = new LinkifyIt({ fuzzyLink: true, tlds });

interface Piece {
  text: string;
  href?: string;
}

/** Where an address ends at the latest, whatever stands behind it. */
const END = /[<>"'`“”‘’]/;

/** The finder is slow, and worse the first time: most messages hold nothing for it to find. */
const MAY_HOLD_LINK = /https?:\/\/|www\.|@/i;

/** Each is drawn by itself, and thousands keep a phone busy for minutes: the rest stay words. */
const MOST_LINKS = 1000;

/** Cuts a text into its links and what stands between them. */
export function piecesOf(text: string): Piece[] {
  const pieces: Piece[] = [];
  let end = 0;
  const found = MAY_HOLD_LINK.test(text) ? finder.match(text) : undefined;
  for (const { schema, raw, index } of found?.slice(0, MOST_LINKS) ?? []) {
    const isMail = schema === 'mailto:';
    const address = isMail ? raw : raw.split(END)[0];
    const isWeb = /^https?:\/\/[^/]|^www\./i.test(address);
    if (!isMail && !isWeb) continue;
    if (index > end) pieces.push({ text: text.slice(end, index) });
    const start = isMail ? raw.replace(/^(?!mailto:)/i, 'mailto:') : address.replace(/^www\./i, 'http://$&');
    pieces.push({ text: address, href: start });
    end = index + address.length;
  }
  if (end < text.length) pieces.push({ text: text.slice(end) });
  return pieces;
}
