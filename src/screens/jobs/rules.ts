import { formatDate } from '@/core/dates';
import type { Job } from '@/core/records';
import { lengthText, sizeName } from '@/domain/project';

/** "120cm W x 90cm H", or the name of the size. Nothing when the client gave neither. */
export function sizeText({ size_type, width, height, unit }: Partial<Job>) {
  const name = sizeName(size_type);
  if (name) return name;
  const [wide, high] = [lengthText(width, unit), lengthText(height, unit)];
  return wide || high ? `${wide && `${wide} W`} x ${high && `${high} H`}` : undefined;
}

export const postedText = ({ created_at, updated_at_by_user }: Job) =>
  `Posted On:  ${formatDate(created_at, 'DD-MM-YYYY')}${updated_at_by_user ? ' (edited)' : ''}`;

/** A job that was taken back, or that the seller has dropped, is gone before the list comes anew. */
export const isListed = ({ is_active, is_deleted }: Job) => Boolean(is_active) && !is_deleted;
