import { plainDigits } from '@/core/helpers/plainDigits';
import type { SellerDetails } from '@/core/records';

import { addressesIn, isAtHost, isEmail, isWebAddress, withoutAddresses } from './addresses';
import { ownNumberIn, phoneNumbersIn } from './phoneNumbers';
import type { Rules } from './rules';
import { holdsAny } from './words';

type Writer = Pick<SellerDetails, 'email' | 'mobile' | 'country_abbra_name'>;

export interface Found {
  /** Links and e-mail addresses that may not be written, in their order. */
  links: string[];
  /** The e-mail addresses among what was written, in small letters. */
  emails: string[];
  phoneNumbers: string[];
  /** Links that may be written and stay with the work. */
  allowedLinks: string[];
  /** A word that shows the deal moving off the platform. */
  word: boolean;
}

/** Looks for ways around the platform. `emailsAllowed` once the client has paid. */
export function findContactDetails(
  text: string,
  writer: Writer,
  rules: Rules,
  { emailsAllowed = false } = {},
): Found {
  const links: string[] = [];
  const emails: string[] = [];
  const allowedLinks: string[] = [];

  for (const hit of addressesIn(text)) {
    const address = hit.replace('&nbsp', '');
    const email = isEmail(address);
    if (!holdsAny(hit, rules.allowed) && !isAtHost(hit, rules.allowedHosts)) {
      if (isWebAddress(address) && !(email && emailsAllowed)) links.push(address);
    } else if (!holdsAny(hit, rules.leadingAway)) {
      allowedLinks.push(hit);
    }
    if (email && !emailsAllowed && !holdsAny(address, rules.ownMail)) emails.push(address.toLowerCase());
  }

  const account = rules.accountEmail && writer.email;
  if (account && text.includes(account) && !links.includes(account) && !holdsAny(account, ['quellary'])) {
    links.push(account);
    emails.push(account);
  }

  return {
    links,
    emails,
    phoneNumbers: rules.phoneNumbers ? numbersIn(text, writer, rules, allowedLinks) : [],
    allowedLinks,
    word: rules.words?.test(text) ?? false,
  };
}

function numbersIn(text: string, writer: Writer, rules: Rules, allowedLinks: string[]) {
  // The id in a shared file's link is no phone number.
  const searched = rules.phoneNumbers === 'anywhere' ? text : withoutAddresses(text, allowedLinks);
  const numbers = phoneNumbersIn(plainDigits(searched), writer);
  const own = ownNumberIn(plainDigits(text), writer);
  if (own && !numbers.includes(own) && !numbers.includes(writer.mobile ?? '')) numbers.push(own);
  return numbers;
}
