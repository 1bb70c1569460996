import type { BankAccount, ServerText } from '@/core/records';

export type BankDetail = Exclude<keyof BankAccount, 'id'>;

/** In the order in which forms show them. */
const all: BankDetail[] = [
  'account_holder_name',
  'account_number',
  'bank_name',
  'ifsc_code',
  'bank_code',
  'swift_code',
  'ach_routing',
  'iban',
  'institution_number',
  'transit_number',
];

const everywhere: BankDetail[] = ['account_holder_name', 'bank_name'];

/** What else banks use, by the country's name. */
const used: Record<string, BankDetail[]> = {
  australia: ['account_number', 'bank_code'],
  'united kingdom': ['account_number', 'bank_code'],
  india: ['account_number', 'ifsc_code', 'bank_code', 'swift_code'],
  switzerland: ['account_number', 'bank_code', 'swift_code'],
  canada: ['account_number', 'ach_routing', 'institution_number', 'transit_number'],
  'united states': ['account_number', 'ach_routing'],
  ireland: ['swift_code', 'iban'],
  spain: ['swift_code', 'iban'],
};
const usedElsewhere: BankDetail[] = ['account_number', 'swift_code'];

type Country = ServerText | undefined;

const nameOf = (country: Country) => country?.toLowerCase() ?? '';

/** Sellers may give these, and are paid without them. */
const isOptional = (detail: BankDetail, country: Country) =>
  detail === 'bank_name' || (detail === 'bank_code' && nameOf(country) === 'india');

/** What a seller in this country is asked for. */
export function bankDetailsFor(country: Country) {
  const here = used[nameOf(country)] ?? usedElsewhere;
  return all.filter((detail) => everywhere.includes(detail) || here.includes(detail));
}

/** Without one of these, the seller can't be paid. */
export const bankDetailsNeeded = (country: Country) =>
  bankDetailsFor(country).filter((detail) => !isOptional(detail, country));

/** Whether the seller can't be paid. Of several accounts the last one counts. */
export function lacksBankDetails(accounts: BankAccount[], country: Country) {
  const account = accounts.at(-1);
  const isMissing = (detail: BankDetail) => account?.[detail] === null || account?.[detail] === '';
  return !account || bankDetailsNeeded(country).some(isMissing);
}
