import { CategoryId } from '@/domain/categories';
import { plainAmount } from '@/domain/money';
import { hasPlace, unpickedError } from '@/domain/place';

import type { Answers } from './answers';

const must = true;
const may = false;

type Fields = Partial<Record<keyof Answers, boolean>>;

const ofSpecialty: Fields = { description: must, subCategory: must };
const withSize: Fields = { description: must, height: may, width: may, unit: may };

/** What an artwork of each category is asked for, and what of that must be answered. */
const fields: Partial<Record<number, Fields>> = {
  [CategoryId.mural]: { description: must, tags: must },
  [CategoryId.sculpture]: { ...ofSpecialty, medium: must },
  [CategoryId.canvas]: {
    ...withSize,
    price: must,
    medium: must,
    collection: must,
    availability: must,
  },
  [CategoryId.tattoo]: ofSpecialty,
  [CategoryId.photography]: { description: may, subCategory: must, kind: may },
  [CategoryId.makeUp]: ofSpecialty,
  [CategoryId.bodyArt]: ofSpecialty,
  [CategoryId.videography]: ofSpecialty,
  [CategoryId.portrait]: withSize,
  [CategoryId.sketch]: withSize,
  [CategoryId.wallLocations]: { description: must, price: must, place: must },
  [CategoryId.livePainting]: { description: must, medium: may, collection: may },
};

/** Clients who can buy an artwork want to know how large it is. */
const isForSale = (of: Fields, { availability }: Answers) =>
  of.availability !== undefined && availability === 'available';

/** The fields of the form as it is filled in now: whether each must be answered, and nothing for the others. */
export function fieldsOf(answers: Answers): Fields {
  const of = fields[answers.category] ?? { description: must };
  const size = isForSale(of, answers) ? { height: must, width: must } : {};
  return { title: must, place: may, ...of, ...size };
}

const isMissing = (answers: Answers, name: keyof Answers) => {
  if (name === 'place') return !hasPlace(answers.place);
  const answer = answers[name];
  return answer === null || answer === '' || (Array.isArray(answer) && !answer.length);
};

type Errors = { [Name in keyof Answers]?: string };

export const MISSING = 'This field is mandatory';

export function errorsOf(answers: Answers, isNew: boolean): Errors {
  const asked = Object.entries(fieldsOf(answers)) as [keyof Answers, boolean][];
  // Artworks from before there was this question stay as they are.
  const isMust = (name: keyof Answers) => name !== 'availability' || isNew;
  const missing = asked.filter(([name, its]) => its && isMust(name) && isMissing(answers, name));
  const isNoPrice = asked.some(([name]) => name === 'price') && plainAmount(answers.price) === null;
  const notPicked = unpickedError(answers.place);
  return {
    ...(notPicked && { place: notPicked }),
    ...(isNoPrice && { price: 'Please enter an amount' }),
    ...Object.fromEntries(missing.map(([name]) => [name, MISSING])),
  };
}
