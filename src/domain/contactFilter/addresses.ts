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

/**
 * Words that begin a sentence and are endings of sites. With the blank before them forgotten they look like one, behind
 * a word as behind "2.4m".
 */
const NEXT_SENTENCE =
  /^(?:[\w-]+|\d+\.\d+[a-z]{0,3})\.(?:It|So|My|In|Is|At|As|Be|Do|No|To|Am|By|How|Now|Here|One)$/;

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
  if (NEXT_SENTENCE.test(text)) return false;
  // "janesart.com.zip" still names a site.
  const found = WEB_ADDRESS.exec(text.replace(FILE, '$1'));
  return found !== null && (found[1] === undefined || registered.has(found[1].toLowerCase()));
}

/** Another site may begin or end with the same letters. */
export const isAtHost = (address: string, hosts: readonly string[] = []) =>
  hosts.includes(address.toLowerCase().replace(/^https?:\/\/|[/?#].*$/g, ''));

export const isEmail = (text: string) => EMAIL.test(text);
