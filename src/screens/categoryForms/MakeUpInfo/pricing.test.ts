import { ApiCall } from '@/core/api';

import { saveMinimum } from '../common';

import { packages } from './packages';
import { nameOf, savePackages } from './pricing';

const answer = (data: object) => ({ status: 200, data }) as never;
const none = answer({ success: true, result: [] });
const broken = answer({ success: false, message: 'Something went wrong' });

const [offered] = packages;
const form = {
  answers: { minimum: 50 },
  saved: { minimum: '' },
  changes: () => ({ minimum: 50, [nameOf(offered)]: 80 }),
  markSaved: jest.fn(),
  markInDoubt: jest.fn(),
};

test.each([
  ['a minimum amount', 'addSellerPricing', () => saveMinimum(48, form)],
  ['a package', 'insertMultipleSellerPricing', () => savePackages([offered], form, 'Saved')],
] as const)(
  '%s isn’t added again while nobody can tell whether it has arrived',
  async (_, operation, save) => {
    jest.useFakeTimers();
    const add = jest.spyOn(ApiCall, operation).mockResolvedValue(undefined);
    const read = jest.spyOn(ApiCall, 'getAllPricing').mockResolvedValue(broken);
    for (let tries = 0; tries < 2; tries += 1) {
      read.mockResolvedValueOnce(none);
      const saving = save();
      await jest.advanceTimersByTimeAsync(30_000);
      expect(await saving).toEqual({ failed: 'no answer' });
    }
    expect(add).toHaveBeenCalledTimes(1);
  },
);
