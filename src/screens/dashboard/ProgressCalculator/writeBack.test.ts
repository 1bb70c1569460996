import { ApiCall } from '@/core/api';
import type { CommonServiceForSeller } from '@/core/records';
import { actions } from '@/core/store';

import { createWriteBack } from './writeBack';

const seller = { seller_id: 1, progress_meter: 12 };

test.each<[string, CommonServiceForSeller, number]>([
  ['of an artist without images is written', { sellerInfo: [seller] }, 1],
  ['isn’t written where the server has refused to give its figures', {}, 0],
])('the score %s', async (_, service, times) => {
  const write = jest.spyOn(ApiCall, 'updateProgressMeter').mockReset().mockResolvedValue(undefined);
  actions.doSeller([seller]);
  actions.doCommonSeller(service);
  actions.setAllSubCategories([{ id: 1, category_id: 47, sub_category_name: 'Wedding' }]);
  await createWriteBack()();
  expect(write).toHaveBeenCalledTimes(times);
});
