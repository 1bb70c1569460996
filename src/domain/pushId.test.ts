/*
 * Checks when the push id is sent to the server and when it is held to be taken, with the phone's
 * id and the server's answer replaced.
 */
import { ApiCall } from '@/core/api';
import { keepSignIn } from '@/core/session';
import { actions } from '@/core/store';
import { push } from '@/device/push';

import { checkPushId, tellPushId } from './pushId';

const sent = jest.spyOn(ApiCall, 'saveDeviceId');
const taken = { status: 200, data: { success: true } };

async function signIn(seller_id: number) {
  await keepSignIn('token', { seller_id });
  actions.doLogIn(true);
}

beforeEach(async () => {
  jest.spyOn(push, 'id').mockResolvedValue('phone');
  await signIn(1);
  // Reset after signing in, so that only calls made by the test itself are counted.
  sent.mockReset().mockResolvedValue(taken);
});

test('the push id is sent until the server has taken it, and again for the next seller', async () => {
  sent.mockResolvedValueOnce(undefined).mockResolvedValueOnce({ status: 200, data: { success: false } });
  await tellPushId(1);
  for (let start = 0; start < 4; start += 1) await checkPushId();
  // The first answer is missing and the second a refusal; the third is taken, so the last two
  // checks send nothing.
  expect(sent).toHaveBeenCalledTimes(3);
  await signIn(2);
  await checkPushId();
  expect(sent).toHaveBeenLastCalledWith({ seller_id: 2, device_id: 'phone' });
});

test('an id that came only after signing in takes the place of none', async () => {
  await tellPushId(1);
  jest.spyOn(push, 'id').mockResolvedValueOnce(null);
  await tellPushId(1);
  await checkPushId();
  // Sending null also clears the stored mark, so the check sends 'phone' again.
  expect(sent.mock.calls.map(([{ device_id }]) => device_id)).toEqual(['phone', null, 'phone']);
});
