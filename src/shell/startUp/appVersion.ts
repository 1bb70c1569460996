import { ApiCall, rowsOf } from '@/core/api';
import { config } from '@/core/config';
import { createListeners } from '@/core/listeners';
import type { AppVersion } from '@/core/records';
import { buildNumber, platform } from '@/device/platform';

interface UpdateNeed {
  needsUpdate: boolean;
  needsForceUpdate: boolean;
}

const none: UpdateNeed = { needsUpdate: false, needsForceUpdate: false };

/** What a build needs. Once a build is too old, it stays so: a need is never taken back by a later check. */
export function compareVersion(build: string, record: AppVersion | undefined, before = none): UpdateNeed {
  const { current_version_code: current, minimum_version_code: minimum } = record ?? {};
  const own = parseInt(build, 10);
  if (!current || !minimum || Number.isNaN(own)) return before;
  return {
    needsUpdate: before.needsUpdate || own < current,
    needsForceUpdate: before.needsForceUpdate || own < minimum,
  };
}

let need = none;
const { subscribe, tell } = createListeners();

function change(next: UpdateNeed) {
  if (next.needsUpdate === need.needsUpdate && next.needsForceUpdate === need.needsForceUpdate) return;
  need = next;
  tell();
}

export const updateNeed = {
  current: () => need,
  subscribe,
  /** The seller puts an update off until the app is next brought to the front. */
  putOff: () => change({ ...need, needsUpdate: false }),
};

export const storePage = platform === 'android' ? config.playStoreUrl : config.appStoreUrl;

export async function checkAppVersion() {
  const versions = rowsOf(await ApiCall.getAppVersion());
  if (!versions || !buildNumber) return;
  change(compareVersion(buildNumber, versions[platform === 'android' ? 0 : 1], need));
}
