/** What is typed into the form. It lives there, goes into one request, and nowhere else. */
export interface Card {
  number: string;
  month: string;
  year: string;
  cvc: string;
  name: string;
}

export type CardErrors = Partial<Card>;

export const emptyCard: Card = { number: '', month: '', year: '', cvc: '', name: '' };

const digits = (text: string, most: number) => text.replace(/\D/g, '').slice(0, most);

function monthOf(text: string) {
  const month = digits(text, 2);
  if (month.length === 1) return month > '1' ? `0${month}` : month;
  return month > '12' ? `0${month[1]}` : month;
}

/** How each field shows what is typed or pasted into it. */
export const updateFormFields: { [Field in keyof Card]: (text: string) => string } = {
  number: (text) => digits(text, 16).replace(/(\d{4})(?=\d)/g, '$1 '),
  month: monthOf,
  year: (text) => digits(text, 2),
  cvc: (text) => digits(text, 3),
  name: (text) => text,
};

const wholeYear = (year: string, now: Date) => String(now.getFullYear()).slice(0, -2) + year;

function yearError(year: string, now: Date) {
  if (year.length < 2) return 'Please Enter Expiry Year';
  return Number(wholeYear(year, now)) < now.getFullYear() ? 'Invalid Expiry Year' : undefined;
}

/** All that is missing, or nothing. Whether the card exists is for the server to say. */
export function errorsOf({ number, month, year, cvc, name }: Card, now: Date): CardErrors | undefined {
  const errors = {
    number: number ? undefined : 'Please Enter Card Number',
    month: !month
      ? 'Please Enter Expiry Month'
      : month.length < 2
        ? 'Please Enter Full Expiry Month'
        : undefined,
    year: yearError(year, now),
    cvc: cvc.length < 3 ? 'Please Enter CVC Number' : undefined,
    name: name ? undefined : 'Please Enter Name',
  };
  return Object.values(errors).some(Boolean) ? errors : undefined;
}

export const requestOf = ({ number, month, year, cvc, name }: Card, now: Date) => ({
  number: number.replace(/\s/g, ''),
  exp_month: month,
  exp_year: wholeYear(year, now),
  cvc,
  name,
});
