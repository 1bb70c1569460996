import type { Job } from '@/core/records';

import { previewOf } from './JobBlockInActive/rules';
import { sizeText } from './rules';

test.each<[Partial<Job>, string | undefined, string | undefined]>([
  [{ width: '120', height: '90', unit: 'cm' }, '120cm W x 90cm H', '120cm x 90cm'],
  [{ width: '3m', height: '', unit: 'm' }, '3m W x ', '3m x '],
  [{ width: null, height: 2, unit: null }, ' x 2 H', ' x 2'],
  [{ width: 3, height: 2, size_type: 'A3' }, 'A3', '3 x 2'],
  [{ width: 3, height: 2, size_type: 'other' }, '3 W x 2 H', '3 x 2'],
  [{ width: '', height: '', size_type: '' }, undefined, undefined],
])('the size %j', (size, card, preview) => {
  expect([sizeText(size), previewOf(size as Job, undefined).size]).toEqual([card, preview]);
});

test('what a seller who is not live reads of a job', () => {
  const job: Job = {
    id: 1,
    user_id: 2,
    project_name: '',
    category_name: 'Mural',
    budget: 25_000,
    job_currency_sign: '',
    first_name: 'Kofi',
    company_type: 'Gym',
    deadline_date: '2026-03-05 10:00:00',
  };
  const seller = { seller_id: 1, currency_sign: '€' };
  expect(previewOf(job, seller)).toMatchObject({
    title: 'Mural',
    budget: '€25,000',
    deadline: '5 Mar 2026',
    client: 'Kofi, Company (Gym)',
  });
  const vague = { ...job, budget: 0, company_type: null, deadline_date: '0000-00-00 00:00:00' };
  expect(previewOf(vague, seller)).toMatchObject({
    budget: undefined,
    deadline: 'Flexible',
    client: 'Kofi, Individual',
  });
});
