import type { Review } from '@/core/records';

const after = (start: string, text: string | null | undefined) => (text ? start + text : '');

/** What was made, for whom, and where. */
export function projectLine(review: Review) {
  const project = (review.project_type || review.category_name || 'Art').replaceAll('&amp;', '&');
  const client = review.first_name || review.first_name_nonuser || '';
  const place = after(' in ', review.job_city || review.city);
  return `${project} for  ${client}${place}${after(', ', review.job_country || review.country)}`;
}

export const pictureName = ({ seller_first_name, id }: Review) =>
  `${seller_first_name ?? ''}_${id}_review.jpg`.replaceAll(' ', '_');
