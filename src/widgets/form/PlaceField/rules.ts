import { isEnglish, NOT_PICKED, type EnglishForm } from '@/domain/place';

export const NOT_ENGLISH = 'Please input location in English language.';

export interface PlaceRules {
  mandatory?: boolean;
  /** Takes English letters only. */
  english?: EnglishForm;
  /** What is typed counts too, without a place. */
  freeText?: boolean;
  /** The line that was picked is all that is wanted of the place. */
  lineOnly?: boolean;
}

/** What the field says while no place is picked. */
export function hintFor(text: string, { mandatory, english, freeText }: PlaceRules) {
  if (freeText) return '';
  if (text && english && !isEnglish(text, english)) return NOT_ENGLISH;
  return mandatory || text ? NOT_PICKED : '';
}
