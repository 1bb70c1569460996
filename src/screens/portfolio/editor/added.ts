import type { PortfolioImage, ServerText } from '@/core/records';

import type { Answers } from './answers';

/** New artworks go out one after the other under this name, which is also that of their unsaved answers. */
export const newArtworkIn = (category: number) => `new artwork in category ${category}`;

/** What finds a new artwork whose answer was lost. */
export interface Added {
  /** The ids of those that were there before it. */
  known: number[];
  answers: Answers;
  /** More pictures were to follow. */
  hasMore: boolean;
}

/** Servers keep blanks and line breaks in their own ways. */
const plain = (text: ServerText | undefined) => (text ?? '').replace(/\s+/g, ' ').trim();
const isSameText = (one: ServerText | undefined, other: string) => plain(one) === plain(other);

export const addedAmong = (artworks: PortfolioImage[], { known, answers }: Added) =>
  artworks.find(
    ({ id, image_title, image_description }) =>
      !known.includes(id) &&
      isSameText(image_title, answers.title) &&
      isSameText(image_description, answers.description),
  );
