import type { OffPlatformAnswer } from '@/core/api';
import { dayjs } from '@/core/dates';
import type { UploadedFile } from '@/core/records';

export type Option = OffPlatformAnswer['counter_option'];

/** How an order can stand, and what is asked about each. */
export const questions: Record<Option, string> = {
  'Still Going':
    'Please use the official Quellary chat unless there are reasons beyond your control. Please mention any such reasons here:',
  Deferred:
    'Thank you for choosing and informing about this. A client reminder will be sent to reactivate this chat just in time. Please write about what we know about this project like deferred for budget reasons, funding approvals etc.',
  Cancelled:
    'Project cancellations after your time and effort in the conversation are unfortunate. Please share what you know about the reasons:',
  'No Further Communication':
    'Please be aware that Quellary commission is due for this client for this project and any other project for 1 year from the date of the enquiry.',
};

export const options = Object.keys(questions) as Option[];

export const LONGEST_COMMENT = 400;

export interface Answers {
  option: Option | undefined;
  comment: string;
  /** "YYYY-MM-DD", or empty until a day is chosen. */
  deferred: string;
  /** Screenshots, uploaded as soon as they are picked. */
  files: UploadedFile[];
}

/** Today until a later day is chosen, also in a form that was left unsaved some days ago. */
export function deferredUntil({ deferred }: Answers, now: Date) {
  const today = dayjs(now).format('YYYY-MM-DD');
  return deferred > today ? deferred : today;
}

export function problemOf({ option, comment }: Answers) {
  if (!option || !comment) return 'Please Fill in the mandatory fields';
  return comment.length > LONGEST_COMMENT ? 'Comment cannot be more than 400 characters.' : undefined;
}
