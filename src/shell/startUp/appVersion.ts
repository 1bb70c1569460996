import { ApiCall } from '@/core/api';
import { config } from '@/core/config';
import { buildNumber, platform } from '@/device/platform';

export interface AppVersionRecord {
  current_version_code?: number;
  minimum_version_code?: number;
}

export interface UpdateNeed {
  needsUpdate: boolean;
  needsForceUpdate: boolean;
}

const none: UpdateNeed = { needsUpdate: false, needsForceUpdate: false };

/** What a build needs. Once a build is too old, it stays so: a need is never taken back by a later check. */
export function compareVersion(
  build: string,
  record: AppVersionRecord | undefined,
  before = none,
): UpdateNeed {
  const { current_version_code: current, minimum_version_code: minimum } = record ?? {};
  const own = parseInt(build, 10);
  if (!current || !minimum || Number.isNaN(own)) return before;
  return {
    needsUpdate: before.needsUpdate || own < Number(current),
    needsForceUpdate: before.needsForceUpdate || own < Number(minimum),
  };
}

let need = none;
const listeners = new Set<() => void>();

function change(next: UpdateNeed) {
  if (next.needsUpdate === need.needsUpdate && next.needsForceUpdate === need.needsForceUpdate) return;
  need = next;
  listeners.forEach((listener) => listener());
}

export const updateNeed = {
  current: () => need,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  /** The seller puts an update off until the app is next brought to the front. */
  putOff: () => change({ ...need, needsUpdate: false }),
};

export const storePage = platform === 'android' ? config.playStoreUrl : config.appStoreUrl;

export async function checkAppVersion() {
  const reply = await ApiCall.getAppVersion();
  if (!reply?.data?.success || !buildNumber) return;
  const records = (reply.data.result || []) as AppVersionRecord[];
  change(compareVersion(buildNumber, records[platform === 'android' ? 0 : 1], need));
}
