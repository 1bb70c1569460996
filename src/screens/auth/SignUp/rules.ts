import type { SellerRegistration } from '@/core/api';
import { capitalised } from '@/core/helpers';
import type { ServiceCategory } from '@/core/records';
import { CategoryId } from '@/domain/categories';
import { cleanEmail, isEmailAddress } from '@/domain/emailAddress';
import { moneyError } from '@/domain/money';
import { joinPhone, noPhone, type Phone } from '@/domain/phone';
import { hasPlace, noPlace, sellerLocation, type PlaceEntry } from '@/domain/place';
import type { Picture } from '@/widgets/form';

/** The least for which an artist does a job of one category. */
type Price = SellerRegistration['pricing'][number];

export interface Answers {
  FirstName: string;
  LastName: string;
  phone: Phone;
  email: string;
  password: string;
  /** The chosen categories, in that order. */
  skills: number[];
  /** In the order in which they were first typed. Those of dropped skills wait here for their return. */
  pricing: Price[];
  place: PlaceEntry;
  deposit: number | undefined;
  referral_code: string;
  photo: Picture | undefined;
  terms_privacy: boolean;
}

export const nothingYet: Answers = {
  FirstName: '',
  LastName: '',
  phone: noPhone,
  email: '',
  password: '',
  skills: [],
  pricing: [],
  place: noPlace,
  deposit: undefined,
  referral_code: '',
  photo: undefined,
  terms_privacy: false,
};

const { mural, illustrator, signwriting, canvas, photography, portrait, sketch } = CategoryId;
const featured: number[] = [mural, illustrator, signwriting, canvas, photography, portrait, sketch];

/** The few skills that most artists have. */
export const featuredOf = (categories: ServiceCategory[]) =>
  categories.filter(({ category_id }) => featured.includes(category_id));

/** In the order in which they were chosen. */
export const namesOf = (categories: ServiceCategory[] = [], skills: number[]) =>
  skills.flatMap((skill) => categories.find(({ category_id }) => category_id === skill)?.category_name ?? []);

export const priceOf = (pricing: Price[], category_id: number) =>
  pricing.find((held) => held.category_id === category_id)?.price ?? '';

export const isNegative = (price: string) => parseFloat(price) < 0;

export function withPrice(pricing: Price[], { category_id, price }: Price) {
  const isNew = pricing.every((held) => held.category_id !== category_id);
  if (isNew) return [...pricing, { category_id, price }];
  return pricing.map((held) => (held.category_id === category_id ? { category_id, price } : held));
}

/** Why a price can't be sent, if it can't. Words beside its digits do no harm. */
export const priceError = (price: string) =>
  /\d/.test(price) ? moneyError(price) : 'Please Enter Minimum Price';

const wrongPrice = ({ skills, pricing }: Answers) =>
  skills.map((skill) => priceError(priceOf(pricing, skill))).find(Boolean);

/** What is still missing, each at its field. */
const missingIn = (answers: Answers) => ({
  FirstName: answers.FirstName ? undefined : 'Please Enter First Name',
  LastName: answers.LastName ? undefined : 'Please Enter Last Name',
  phone: answers.phone.national ? undefined : 'Please Enter Phone Number',
  email: answers.email ? undefined : 'Please Enter Email Address',
  password: answers.password ? undefined : 'Please Enter Password',
  skills: answers.skills.length ? undefined : 'Please Select Your Skills',
  place: hasPlace(answers.place) ? undefined : 'Please Select Location',
  pricing: wrongPrice(answers),
  deposit: answers.deposit ? undefined : 'Please Select Deposit',
  photo: answers.photo ? undefined : 'Please Upload Profile Picture',
  terms_privacy: answers.terms_privacy ? undefined : 'Please Accept the Terms',
});

/** Why the answers can't be sent yet, if they can't. */
export function refusalOf(answers: Answers) {
  const missing = missingIn(answers);
  if (Object.values(missing).some(Boolean)) {
    return { notice: 'Please Fill In All the fields', errors: missing };
  }
  if (isEmailAddress(answers.email)) return undefined;
  const notice = 'Please Enter a Valid Email Address';
  return { notice, errors: { email: notice } };
}

/** What the server is sent, once nothing is missing. */
export function registrationOf(answers: Answers, profile_image: string): SellerRegistration {
  const { FirstName, LastName, email, password, skills, pricing, referral_code } = answers;
  const place = answers.place.place!;
  return {
    FirstName: capitalised(FirstName).trim(),
    LastName: capitalised(LastName).trim(),
    deposit: answers.deposit!,
    email: cleanEmail(email),
    full_location: place.description,
    location: sellerLocation(place, true),
    password,
    phone: joinPhone(answers.phone),
    profile_image,
    service_id: skills.map(String).sort(),
    terms_privacy: answers.terms_privacy,
    pricing: pricing.filter(({ category_id }) => skills.includes(category_id)),
    ...(referral_code.trim() && { referral_code }),
  };
}
