import { dayText } from '@/core/dates';
import { returnFormattedAmount } from '@/core/helpers';
import type { Job, SellerDetails } from '@/core/records';
import { isNothing } from '@/domain/money';
import { lengthText, plainText } from '@/domain/project';

/** The job as artists see it who can't act on it yet. What isn't known is missing. */
export function previewOf(job: Job, seller: SellerDetails | undefined) {
  const { budget, company_type, deadline_date, unit } = job;
  const sign = job.job_currency_sign || job.currency_sign || seller?.currency_sign || '';
  const [wide, high] = [lengthText(job.width, unit), lengthText(job.height, unit)];
  return {
    title: plainText(job.project_name || job.category_name),
    budget: isNothing(budget) ? undefined : sign + returnFormattedAmount(budget!),
    size: wide || high ? `${wide} x ${high}` : undefined,
    deadline: deadline_date?.startsWith('0000') ? 'Flexible' : dayText(deadline_date),
    client: `${job.first_name ?? ''}, ${company_type ? `Company (${company_type})` : 'Individual'}`,
  };
}
