import type { Id } from '@/core/api';
import type { OrderDetails } from '@/core/records';
import { imagesOf } from '@/screens/attachments';

/** As for `useSend`. Under this name the report is kept until it is sent, too. */
export const completionOf = (orderId: Id) => `completion of order ${orderId}`;

const murals = ['mural', 'mural/graffiti', 'other'];

/** Of walls the marketplace likes to see what they looked like before. Their name comes with blanks and without. */
export const isMural = ({ category_name }: OrderDetails) =>
  murals.includes((category_name ?? '').toLowerCase().replaceAll(' ', ''));

/** What the portfolio knows the project under. */
export const projectType = ({ project_type, category_name }: OrderDetails) =>
  (project_type || category_name || '').replaceAll('&amp;', '&');

/** Portfolios take no moving pictures. */
export const picturesOf = (links: string[]) => imagesOf(links).filter((link) => !/\.gif$/i.test(link));

export type Level = 'gold' | 'silver';

/** What the seller has become by completing the job. */
export function levelOf(
  result: { top_artist_level?: unknown; pro_level?: unknown } | undefined,
): Level | undefined {
  if (result?.top_artist_level === true) return 'gold';
  return result?.pro_level === true ? 'silver' : undefined;
}
