import { PERMISSION_TYPE, type PermissionKind } from './permissionKinds';
import { report } from './sandbox';

export { PERMISSION_TYPE, type PermissionKind };

const stored = (permission: string) => localStorage.getItem(`permission:${permission}`);

/** Granted, unless the browser's storage holds "denied" under the permission's name. */
const isGranted = (permission: string) => stored(permission) !== 'denied';

export const Permission = {
  checkPermission: async (kind: PermissionKind) => isGranted(kind),

  /** "unanswered" plays a phone that never tells what came of its question. */
  async requestPermission(permission: string) {
    report({ kind: 'service', service: 'device', call: 'requestPermission', permission });
    if (stored(permission) === 'unanswered') await new Promise(() => {});
    return isGranted(permission);
  },

  async requestMultiple(kinds: PermissionKind[]) {
    for (const kind of kinds) await Permission.requestPermission(kind);
  },
};
