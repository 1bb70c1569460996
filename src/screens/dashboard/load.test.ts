import { ApiCall } from '@/core/api';
import { actions } from '@/core/store';

import { loadViews } from './load';

test('a row without a count adds nothing to the views', async () => {
  actions.doSeller([{ seller_id: 1 }]);
  const data = { success: true, result: [{ eventCount: 4 }, {}, { eventCount: 3 }] };
  jest.spyOn(ApiCall, 'getEventCount').mockResolvedValue({ status: 200, data });
  expect(await loadViews()).toBe(7);
});
