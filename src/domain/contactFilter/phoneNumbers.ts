import { findPhoneNumbersInText, parsePhoneNumberWithError, type CountryCode } from 'libphonenumber-js/min';

import { ShowMessage } from '@/core/notices';
import type { SellerDetails } from '@/core/records';

type Owner = Pick<SellerDetails, 'mobile' | 'country_abbra_name'>;

/** Each number once, as it was written. */
export function phoneNumbersIn(text: string, { country_abbra_name: country }: Owner): string[] {
  try {
    const found = findPhoneNumbersInText(text, (country ?? undefined) as CountryCode | undefined);
    return [...new Set(found.map(({ startsAt, endsAt }) => text.slice(startsAt, endsAt)))];
  } catch (error) {
    ShowMessage.consoleError(`ERROR with findPhoneNumbersInText:--- ${String(error)}`);
    return [];
  }
}

/** The seller's own number in bare digits, which no finder takes for a phone number. */
export function ownNumberIn(text: string, { mobile, country_abbra_name: country }: Owner) {
  if (!mobile) return undefined;
  try {
    const { nationalNumber } = parsePhoneNumberWithError(mobile, (country ?? undefined) as CountryCode);
    const digits = nationalNumber.replace(/^0+/, '');
    return digits && text.includes(digits) ? String(nationalNumber) : undefined;
  } catch (error) {
    ShowMessage.consoleError(`ERROR with parsePhoneNumber:--- ${String(error)}`);
    return undefined;
  }
}
