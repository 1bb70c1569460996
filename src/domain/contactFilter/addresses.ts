import tlds from 'tlds';

/**
 * What looks like a link or an e-mail address. The full stop that ends a sentence isn't part of it. Every
 * repetition that could start over at each letter is bounded, so that a long text takes no longer per word.
 */
const LOOKS_LIKE_ADDRESS = new RegExp(
  [
    String.raw`(?:https?:\/\/|www\.)?[-\w@:%.+~#=]{2,256}\.[a-z]{2,10}\b(?:[-\w@:%+.~#?&/=]*[\w/=])?`,
    String.raw`[\w+.-]{1,256}@[\w.-]{1,256}\.[\w-]+`,
  ].join('|'),
  'gi',
);

const WEB_ADDRESS =
  /^(?:(?:[a-z]+:)?\/\/)?(?:\S+@)?(?:(?:[\w-]+\.)+([a-z]{2,})|\d{1,3}(?:\.\d{1,3}){3})(?::\d{2,5})?(?:[/?#]\S*)?$/i;

const anyOf = (words: string) => `(?:${words.replaceAll(' ', '|')})`;

/** Words that begin a sentence and are endings of sites. */
const small = 'It So My In Is At As Be Do No To Am By How Now Here One You Im Id';
const openings =
  `${small} Best Got Next Total Delivery Call Final Free Open Talk Today Travel ` +
  'Photos Work Black Blue Gold Green Pink Red';

/** With the blank before them forgotten they look like a site, behind a word as behind "2.4m". */
const NEXT_SENTENCE = new RegExp(`^(?:[\\w-]+|\\d+\\.\\d+[a-z]{0,3})\\.${anyOf(openings)}$`);

/** Without that blank phones write no capital, either. These end a sentence and name no artist's site: "hi.my". */
const closings =
  'hi hey hello ok okay yes thanks you it that this them too now soon great good fine done sure';
const UNCAPITALISED = new RegExp(`^${anyOf(closings)}\\.${anyOf(small)}$`, 'i');

const unit = '(?:[cmk]?m2?|in|ft|sq(?:ft|m)?|yd|[km]?g|lbs?|oz|m?l|hrs?|mins?|[ap]\\.?m)';

/** No site begins like this, whatever follows: "12 sq.in", "3ft.by 2.4m.in", "9a.m.to". Only "com" is no word. */
const ABBREVIATED = new RegExp(
  `^(?:sq|ft|incl|excl|approx|ref|e\\.g|i\\.e|[ap]\\.m|[\\dx.]*\\d${unit})\\.(?!com$)[a-z]+$`,
  'i',
);

/** Films from a phone, drawings and folders are sent more often than sites with these endings. */
const FILE = /^(?!www\.)([\w.-]+)\.(?:mov|zip|ai)$/i;

const EMAIL = /^[^\s.,;:@]+(?:\.[^\s.,;:@]+)*@(?:[a-z\d-]+\.)+[a-z]{2,}$/i;

const registered = new Set(tlds);

export const addressesIn = (text: string): string[] => text.match(LOOKS_LIKE_ADDRESS) ?? [];

export function withoutAddresses(text: string, addresses: readonly string[]) {
  const gone = new Set(addresses);
  return text.replace(LOOKS_LIKE_ADDRESS, (address) => (gone.has(address) ? '' : address));
}

/** "report.pdf" is none: nobody can register ".pdf". An e-mail address is one. */
export function isWebAddress(text: string) {
  if ([NEXT_SENTENCE, UNCAPITALISED, ABBREVIATED].some((pattern) => pattern.test(text))) return false;
  // "janesart.com.zip" still names a site.
  const found = WEB_ADDRESS.exec(text.replace(FILE, '$1'));
  return found !== null && (found[1] === undefined || registered.has(found[1].toLowerCase()));
}

/** Another site may begin or end with the same letters. */
export const isAtHost = (address: string, hosts: readonly string[] = []) =>
  hosts.includes(address.toLowerCase().replace(/^https?:\/\/|[/?#].*$/g, ''));

export const isEmail = (text: string) => EMAIL.test(text);
