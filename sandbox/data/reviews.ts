/*
 * Makes the reviews that sellers received, and the pictures that belong to a finished order. A
 * helper fills in a whole row for seller 101 from a few values; the one review of another seller
 * overrides what differs.
 */
import type { Experience, Review } from '../../src/core/records';
import type { Ago } from '../clock';

import { client } from './clients';

type Row = Review & { seller_id: number; ratings: number };

function reviews(ago: Ago): Row[] {
  // The order decides what kind of review this is. With one, the writer is a client with a user_id
  // and the usual name fields; with null, the type is public and the name moves to the nonuser
  // fields.
  const review = (
    id: number,
    order_id: number | null,
    name: string,
    ratings: number,
    feedback: string,
    days: number,
  ): Row => {
    const { user_id, first_name, last_name, email } = client(name);
    // The ratings differ on purpose within a row: a 4 gives 4 for communication, 3 for completion
    // and 5 for quality. Completion never falls below 1.
    return {
      id,
      seller_id: 101,
      seller_first_name: 'Mara',
      order_id,
      user_id: order_id ? user_id : null,
      email,
      first_name: order_id ? first_name : null,
      last_name: order_id ? last_name : null,
      first_name_nonuser: order_id ? null : first_name,
      last_name_nonuser: order_id ? null : last_name,
      ratings,
      communication_rating: ratings,
      completion_rating: Math.max(1, ratings - 1),
      quality_rating: 5,
      feedback,
      uploaded_img: '',
      review_image: '',
      type: order_id ? 'client' : 'public',
      created_date: ago(days),
      project_type: 'Mural / Graffiti',
      category_name: 'Mural / Graffiti',
      job_city: null,
      city: 'Melbourne',
      job_country: null,
      country: 'Australia',
    };
  };
  // The last row keeps the city and country of the helper, as it replaces just the seller and the
  // category.
  return [
    review(401, 3102, 'Ingrid', 4, 'The steps are the most photographed place of our library.', 1800),
    review(402, null, 'Tom', 5, 'Patient with forty children and a lot of paint.', 400),
    review(403, 5008, 'Kofi', 5, 'Two boxers, zero fuss. Everybody asks who painted them.', 100),
    {
      ...review(404, 7101, 'Hannah', 5, 'Real herons come to look at ours.', 380),
      seller_id: 109,
      seller_first_name: 'Anton',
      project_type: 'Sculpture',
      category_name: 'Sculpture',
    },
  ];
}

/** What clients say about a seller, and sellers about a finished order. */
export const reviewTables = (ago: Ago, file: (name: string) => string) => ({
  reviews: reviews(ago),
  experiences: [
    {
      id: 451,
      order_id: 5009,
      uploaded_img: [file('art/Underpass.png'), file('art/Underpass at night.png')].join(','),
    },
  ] as (Experience & { order_id: number })[],
});
