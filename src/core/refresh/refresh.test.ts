import { ApiCall } from '@/core/api';
import { getSeller, getState } from '@/core/store';
import { storage } from '@/device/storage';

import { changeSeller, refreshPackages, refreshSeller, refreshServiceData } from '.';

/** Every request waits until it is answered, or until its line breaks. */
const requests: { path: string; answer: (body: object) => Promise<void>; fail: () => Promise<void> }[] = [];
const settled = () => new Promise(setImmediate);

beforeEach(() => {
  requests.length = 0;
  jest.spyOn(globalThis, 'fetch').mockImplementation(
    (address) =>
      new Promise((resolve, reject) =>
        requests.push({
          path: String(address).split('/').at(-1)!,
          answer(body) {
            resolve({ ok: true, status: 200, text: async () => JSON.stringify(body) } as Response);
            return settled() as Promise<void>;
          },
          fail() {
            reject(new Error('offline'));
            return settled() as Promise<void>;
          },
        }),
      ),
  );
});

const named = (first_name: string) => ({ success: true, result: [{ seller_id: 1, first_name }] });

test('those who ask together share a request; what was saved meanwhile is fetched again', async () => {
  const together = [refreshSeller(), refreshSeller()];
  const saving = ApiCall.updateSellerDetails({ first_name: 'New' }, 1);
  await settled();
  expect(requests.map(({ path }) => path)).toEqual(['get_seller_details', '1']);
  await requests[1].answer({ success: true });
  await saving;

  const after = refreshSeller();
  await settled();
  await requests[2].answer(named('New'));
  await requests[0].answer(named('Old'));
  for (const seller of await Promise.all([...together, after])) expect(seller?.first_name).toBe('New');
  expect(getSeller()?.first_name).toBe('New');
});

test('a refresh that failed changes nothing and can be asked for again', async () => {
  const first = refreshSeller();
  await settled();
  await requests[0].fail();
  expect(await first).toBeUndefined();
  expect(getSeller()?.first_name).toBe('New');
  const second = refreshSeller();
  await settled();
  await requests[1].answer(named('Newer'));
  expect((await second)?.first_name).toBe('Newer');
});

test.each([null, 'text'])('service data that comes as %j is none', async (body) => {
  const refreshing = refreshServiceData();
  await settled();
  await requests[0].answer(body as unknown as object);
  expect(await refreshing).toBeUndefined();
  expect(getState().commonServiceForSeller).toEqual([]);
});

test('refused service data is empty, and stays as it was once there is some', async () => {
  const answered = async (body: object) => {
    const refreshing = refreshServiceData();
    await settled();
    await requests.at(-1)!.answer(body);
    return refreshing;
  };
  const refused = { success: false, message: 'No data found' };
  for (const nothing of [refused, { success: true, result: '' }]) expect(await answered(nothing)).toEqual({});
  const service = { sellerInfo: [], all_service_sub_categories: [{ id: 1 }] };
  await answered({ success: true, result: service });
  expect(await answered(refused)).toBeUndefined();
  expect(getState().commonServiceForSeller).toEqual(service);
});

test('what the seller has just done is not undone by an answer asked for before, nor by none', async () => {
  const before = refreshSeller();
  await settled();
  changeSeller({ credit_card_customer_id: 'saved' });
  await requests[0].answer(named('Old'));
  expect((await before)?.credit_card_customer_id).toBe('saved');
  expect(JSON.parse((await storage.get('sellerDetails'))!)).toEqual(getState().sellerDetails);
  const after = refreshSeller();
  await settled();
  await requests[1].fail();
  await after;
  expect(getSeller()?.credit_card_customer_id).toBe('saved');
});

test('a picture that was just chosen is shown, and not remembered: its file is gone at the next start', async () => {
  changeSeller({ cover_image: 'file:///cover.jpg' });
  expect(getSeller()?.cover_image).toBe('file:///cover.jpg');
  expect(await storage.get('sellerDetails')).not.toContain('cover');
});

test('the packages of last time serve until the server has answered, or if it can’t', async () => {
  await storage.set('subscriptionDetails', '[{"id":"3"}]');
  const refreshing = refreshPackages();
  await settled();
  expect(getState().subscriptionDetails).toEqual([{ id: 3 }]);
  await requests[0].fail();
  expect(await refreshing).toEqual([{ id: 3 }]);
  expect(getState().subscriptionDetails).toEqual([{ id: 3 }]);
});
