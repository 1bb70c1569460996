import type { CommonServiceForSeller, Job } from '@/core/records';

import { approximateBudget, budgetText, jobRequirements, placeText, returnDeadlineDateTypeText } from '.';

const DAY = '2024-05-03 00:00:00';

// A type that isn't known, or none, still shows the day. The all-zero date counts as no date.
test.each([
  [DAY, 'on_date', 'On 3 May 2024'],
  [DAY, 'before_date', 'Before 3 May 2024'],
  [DAY, 'flexible', 'No deadline'],
  [DAY, 'someday', '3 May 2024'],
  [DAY, null, '3 May 2024'],
  ['0000-00-00 00:00:00', 'on_date', 'No deadline'],
  [null, 'before_date', 'No deadline'],
])('a deadline %s of type %s reads "%s"', (date, type, text) => {
  expect(returnDeadlineDateTypeText(date, type)).toBe(text);
});

// An empty city counts as known, as only null and undefined are passed over. The picked address
// therefore doesn't stand in, and the text is empty.
test.each([
  [{ city: 'Perth', area: 'WA', country: 'Australia' }, 'Perth, WA, Australia'],
  [{ city: 'Perth', area: null, country: 'Australia', google_address: 'x' }, 'Perth, Australia'],
  [{ city: null, area: null, country: null, google_address: 'Perth WA' }, 'Perth WA'],
  [{ city: '', google_address: 'Perth WA' }, ''],
  [{}, ''],
])('%j lies in "%s"', (place, text) => {
  expect(placeText(place)).toBe(text);
});

test.each([
  [3500, 'EUR', 'EUR 3,500'],
  ['12000.5', null, 'AUD 12,000.5'],
])('a budget of %p in %p reads "%s"', (budget, currency, text) => {
  expect(budgetText(budget, currency, 'AUD')).toBe(text);
});

test('a budget is converted only where a rate tells how', async () => {
  const log = jest.spyOn(console, 'log').mockImplementation(() => {});
  // The only rate on offer is 1.5 for AUD: 1,001 becomes 1501.50, and XXX finds none.
  global.fetch = jest.fn(async () => ({ ok: true, json: async () => ({ rates: { AUD: 1.5 } }) })) as never;
  expect(await approximateBudget('1,001', 'USD', 'AUD')).toBe('1501.50');
  expect(await approximateBudget(1001, 'USD', 'XXX')).toBeNull();
  expect(log).toHaveBeenCalledWith('Error converting budget:', expect.any(Error));
  // With equal currencies it returns before any rate is asked for.
  expect(await approximateBudget(1001, 'AUD', 'AUD')).toBeNull();
});

describe('what a job asks for', () => {
  const service = {
    all_service_sub_categories: [{ id: 9, category_id: 47, sub_category_name: 'Wedding' }],
    all_tags: [{ tag_id: 4, tag_name: 'Outdoors', category_id: 47, sub_category_id: 9 }],
  } satisfies CommonServiceForSeller;

  // Each row is joined into one text, so a case checks label, value and order together.
  const read = (job: Partial<Job>) =>
    jobRequirements({ id: 1, user_id: 2, ...job }, service).map(({ label, value }) => `${label}: ${value}`);

  // An unknown sub-category still gives its row, with an empty value, whereas a height of 0 gives
  // none. A unit that is already in the text, as in '90cm', isn't added again.
  test.each<[Partial<Job>, string[]]>([
    [{ project_name: 'Wall', category_name: 'Mural &amp; Sign' }, ['Category: Mural & Sign']],
    [{ project_name: '', category_name: 'Mural' }, []],
    [
      { category_id: 47, sub_category: 9, photography_tag: 4 },
      ['Shoot Type: Wedding', 'Shoot Sub Type: Outdoors'],
    ],
    [{ category_id: 35, sub_category: 70 }, ['Primary Sculpting Mediums: ']],
    [{ medium: 'Oil,Ink,Chalk' }, ['Typical Sculpture Material: Oil, Ink,Chalk']],
    [{ size_type: 'A3', height: 2, width: 3 }, ['Size: A3']],
    [{ size_type: 'Other', height: '90cm', width: 60, unit: 'cm' }, ['Height: 90cm', 'Width: 60cm']],
    [{ height: 0, width: null, unit: 'cm' }, []],
    [{ category_id: 47, duration: 1 }, ['Duration: 1 hour']],
    [{ category_id: 47, duration: '1.5' }, ['Duration: 1.5 hours']],
    [{ category_id: 1, duration: 3, photoshoot_location: 'Outdoor' }, []],
  ])('%j', (job, expected) => {
    // The deadline row is there for every job, because its text is never null.
    expect(read(job)).toEqual([...expected, 'Deadline: No deadline']);
  });
});
