import type { ChatMessage } from '@/core/records';
import { piecesOf } from '@/domain/links';

type Text = Pick<ChatMessage, 'message' | 'sent_via'>;

/** Neither an address in angle brackets nor what merely looks like a comparison. A comment may have no end. */
const TAG = /(<!--[\s\S]*?(?:-->|$)|<[!?][^>]*>|<\/?[a-z][\w-]*(?::[a-z][\w-]*)?(?:\s[^>]*)?\/?>)/i;

/**
 * Words and tags in turn. Behind the last ">" there is no tag: searching there, from each "<" to the end, takes
 * phones many seconds for a single long message.
 */
function partsOf(message: string) {
  const end = message.lastIndexOf('>') + 1;
  const parts = message.slice(0, end).split(TAG);
  parts.push(parts.pop() + message.slice(end));
  return parts;
}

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

/** Drawing more tags than that keeps a phone busy for minutes: of such a message only the words are shown. */
const MOST_TAGS = 5000;

function read(message: string) {
  const parts = partsOf(message.replace(/<br\s*\/?>/gi, '\n'));
  let isPlain = parts.length === 1;
  const words = parts.filter((_, index) => index % 2 === 0).join(' ');
  const text = words.replace(/&(#x?[\da-f]+|[a-z][a-z\d]*);/gi, (entity, name: string) => {
    const found = character(name);
    if (found === undefined) isPlain = false;
    return found ?? entity;
  });
  // Each line break gets a tag, and each address two when it is made a link.
  const breaks = words.split('\n').length;
  const tags = parts.length / 2 + breaks + 2 * words.split(/https?:|www\.|@/i).length;
  return { text: text.trimEnd(), isPlain: isPlain || tags > MOST_TAGS };
}

/** All that can be read in a message, without its markup. */
export const wordsOf = (message: string) => read(message).text.trimStart();

/** The words of a message that is drawn without markup: most have none but line breaks. Nothing for any other. */
export function bareText(message: string): string | undefined {
  const { text, isPlain } = read(message);
  return isPlain ? text : undefined;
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

/** It never goes on behind the next one, and what its tag says is asked apart: that keeps the search short. */
const LINK = /<a\b[^<>]*>[^<]*(?:<(?!\/?a\b)[^<]*)*<\/a>/gi;
const MEETING = /^[^>]*google-meet-conferencing-btn/;

export const withButtons = (html: string) =>
  html.replace(LINK, (link) => (MEETING.test(link) ? `<div class="${BUTTON}">${link}</div>` : link));

/** A message as the renderer gets it. Only what stands between the tags is changed, never a tag. */
export function htmlOf(row: Text) {
  const links = takesLinks(row);
  const html = partsOf(row.message ?? '')
    .map((part, index) => (index % 2 ? part : words(part, links)))
    .join('');
  const isInvitation = html.includes('Your project meeting with');
  return isInvitation ? html.replace(/<\/a>(?!\s*<br)/gi, '</a><br>') : html;
}
