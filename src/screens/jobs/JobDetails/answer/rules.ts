import type { JobAnswer } from '@/core/api';
import { serverDate } from '@/core/dates';
import type { Job, UploadedFile } from '@/core/records';
import type { Found } from '@/domain/contactFilter';
import type { Draft } from '@/domain/drafts';

/** Under this name what waits to be sent is kept, beside the drafts of the orders. */
export const draftOfJob = (id: Job['id']) => `job ${id}`;

/** Names the sending of an answer, as for `useSend`. */
export const sendingOf = (id: Job['id']) => `answer to job ${id}`;

/** What is remembered of an answer until it is known to have arrived. */
export interface Outgoing extends Draft {
  job: Job['id'];
}

/** The text as the conversation that it opens will keep it. */
export const preparedText = (text: string) => text.trim().replace(/\r\n|\r|\n/g, ' <br>');

export function answerTo(job: Job, text: string, files: UploadedFile[]): JobAnswer {
  const { width, height, discount_commission } = job;
  return {
    art_specific_date: serverDate(job.deadline_date)?.toISOString() ?? '',
    chat_img: files.map(({ link }) => link).join(','),
    job_id: job.id,
    message: preparedText(text),
    project_type: job.category_name ?? '',
    surface_in_mind: width && height ? `${width} x ${height}` : '',
    user_id: job.user_id,
    ...(discount_commission === null || discount_commission === undefined ? {} : { discount_commission }),
  };
}

export function verdictOn({ links, phoneNumbers, allowedLinks, word }: Found) {
  if (links.length || phoneNumbers.length) return 'blocked';
  // Whoever shares work may name other places beside it.
  return word && !allowedLinks.length ? 'warned' : 'fine';
}
