import type { Review } from '@/core/records';
import { clientName } from '@/domain/clientName';

type Rating = 'ratings' | 'communication_rating' | 'completion_rating' | 'quality_rating';

const sum = (numbers: number[]) => numbers.reduce((total, each) => total + each, 0);

/** What clients say on average, each with one decimal; null where nobody has said anything. */
export function averagesOf(reviews: Review[]) {
  const given = (name: Rating) =>
    reviews
      .map((review) => review[name])
      .filter((rating) => rating !== null && rating !== undefined)
      .map(Number);
  const average = (name: Rating, among = given(name).length) =>
    among ? (sum(given(name)) / among).toFixed(1) : null;
  return {
    // A review without stars counts as none given.
    overall: average('ratings', reviews.length),
    communication: average('communication_rating'),
    completion: average('completion_rating'),
    quality: average('quality_rating'),
  };
}

/** Clients who have an account go by its name, everybody else by the one they gave. */
export function reviewerOf({ first_name, last_name, first_name_nonuser, last_name_nonuser }: Review) {
  const hasAccount = first_name != null && last_name != null;
  return hasAccount ? clientName(first_name, last_name) : clientName(first_name_nonuser, last_name_nonuser);
}
