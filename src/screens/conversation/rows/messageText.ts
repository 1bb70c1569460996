import type { ChatMessage } from '@/core/records';
import { piecesOf } from '@/domain/links';

type Text = Pick<ChatMessage, 'message' | 'sent_via'>;

/** Neither an address in angle brackets nor what merely looks like a comparison. */
const TAG = /(<!--[\s\S]*?-->|<[!?][^>]*>|<\/?[a-z][\w-]*(?::[a-z][\w-]*)?(?:\s[^>]*)?\/?>)/i;

const characters: Record<string, string> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: '\u00a0',
};

function character(name: string) {
  if (!name.startsWith('#')) return characters[name];
  const code = /^#x/i.test(name) ? parseInt(name.slice(2), 16) : Number(name.slice(1));
  return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : undefined;
}

/** The words of a message whose only markup is its line breaks, as most are; nothing for any other. */
export function bareText(message: string): string | undefined {
  const lines = message.replace(/<br\s*\/?>/gi, '\n');
  if (TAG.test(lines)) return undefined;
  let isPlain = true;
  const text = lines.replace(/&(#x?[\da-f]+|[a-z][a-z\d]*);/gi, (entity, name: string) => {
    const found = character(name);
    if (found === undefined) isPlain = false;
    return found ?? entity;
  });
  return isPlain ? text.trimEnd() : undefined;
}

/** Mail comes with the links that its writer made; so do texts that have some already. */
export const takesLinks = ({ message, sent_via }: Text) =>
  sent_via !== 'email' && !(message?.includes('href') && message.includes('<a'));

/** Where an address ends, as markup writes it. */
const END = /(&(?:[lg]t|quot|apos|#0*39|#x0*27);)/i;

const linked = (text: string) =>
  text
    .split(END)
    .flatMap(piecesOf)
    .map((piece) => (piece.href ? `<a href="${piece.href}">${piece.text}</a>` : piece.text))
    .join('');

/** What stands between two tags, so that none of it is taken for another. */
const words = (text: string, links: boolean) => {
  const escaped = text.replaceAll('<', '&lt;');
  return (links ? linked(escaped) : escaped).replace(/\r?\n/g, '<br>');
};

/** The class of what makes a box around a link: links themselves are words, and words have no padding. */
export const BUTTON = 'button-of-a-message';

export const withButtons = (html: string) =>
  html.replace(/<a\b[^>]*google-meet-conferencing-btn[^>]*>.*?<\/a>/gis, `<div class="${BUTTON}">$&</div>`);

/** A message as the renderer gets it. Only what stands between the tags is changed, never a tag. */
export function htmlOf(row: Text) {
  const links = takesLinks(row);
  const html = (row.message ?? '')
    .split(TAG)
    .map((part, index) => (index % 2 ? part : words(part, links)))
    .join('');
  const isInvitation = html.includes('Your project meeting with');
  return isInvitation ? html.replace(/<\/a>(?!\s*<br)/gi, '</a><br>') : html;
}
