/*
 * Guards against functions whose time grows much faster than the text they read, as some regular
 * expressions do. Every reader gets every hostile text, each about 400,000 signs long, and must be
 * done within two seconds of processor time. What a reader returns is ignored, but one that throws
 * fails its test. A new function that reads foreign text is covered by adding it to `readers`.
 */
import { serverDate } from '@/core/dates';
import { returnFormattedAmount } from '@/core/helpers';
import type { ChatMessage } from '@/core/records';
import { number } from '@/core/records/fields';
import { scrubText } from '@/device/crashScrub';
import { isEmail, isWebAddress } from '@/domain/contactFilter/addresses';
import { isEmailAddress } from '@/domain/emailAddress';
import { piecesOf } from '@/domain/links';
import { readAmount, typedMoney } from '@/domain/money';
import { isAlike } from '@/domain/sentMessages';

import { nameOf, shortNameOf } from './attachments/files';
import { boldParts } from './conversation/project/rules';
import { bareText, htmlOf, withButtons } from './conversation/rows/messageText';
import { holdsNoLink } from './conversation/rows/rules';
import { rowText } from './documents/rules/unsaved';
import { previewOf } from './orders/preview';

/** All that reads what somebody else has written, or the seller has pasted. */
const readers: Record<string, (text: string) => unknown> = {
  bareText,
  html: (message) => withButtons(htmlOf({ message, sent_via: 'email' })),
  // Compared with itself, the text can't be told apart early, at a first difference.
  isAlike: (message) => isAlike({ message, message_from: 'S' } as ChatMessage, { message, chat_img: '' }),
  holdsNoLink,
  piecesOf,
  boldParts,
  preview: (latest_message) => previewOf({ latest_message } as never, 0),
  rowText: (item) => rowText({ lines: [{ item } as never], payments: [] }),
  isEmail,
  isEmailAddress,
  isWebAddress,
  serverDate,
  readAmount,
  typedMoney,
  number,
  returnFormattedAmount,
  fileNames: (link) => nameOf(link) + shortNameOf(link),
  scrubText,
};

/** How a text begins, and what it goes on with. */
const hostile = [
  ['', '<'], ['', '<a '], ['', '<!'], ['', '<!--'], ['', '<b>'], ['', '<br '], ['', '&amp;'], ['', '&a'],
  ['<a ', 'google-meet-conferencing-btn'], ['', '<a class="google-meet-conferencing-btn">'],
  ['', '"'], ['', ' '], ['', '1'], ['1', '.111'], ['1', ',111'], ['', 'a.'], ['', 'a@'], ['', 'http://'],
 ['2020-01-01 ', 'Z+'],
]; // prettier-ignore

test.each(Object.entries(readers))('%s takes no longer for each sign of a long text', (_, read) => {
  for (const [start, piece] of hostile) {
    // `repeat` drops the fraction: a piece of three signs comes 133,333 times. The zero character
    // at the end is in none of the pieces, so a pattern that has to reach the end fails only
    // there, after trying all its ways.
    const text = `${start}${piece.repeat(400_000 / piece.length)}\0`;
    // The processor's time: a busy machine has less of it for us.
    const before = process.cpuUsage();
    read(text);
    // `cpuUsage(before)` gives the difference in microseconds.
    const seconds = process.cpuUsage(before).user / 1e6;
    // Start and piece are compared along with the result only so that a failure names the text
    // that was slow.
    expect({ start, piece, isLong: seconds > 2 }).toEqual({ start, piece, isLong: false });
  }
});
