import { PERMISSION_TYPE, type PermissionKind } from './permissionKinds';
import { report } from './sandbox';

export { PERMISSION_TYPE, type PermissionKind };

/** Granted, unless the browser's storage holds "denied" under the permission's name. */
const isGranted = (permission: string) => localStorage.getItem(`permission:${permission}`) !== 'denied';

export const Permission = {
  checkPermission: async (kind: PermissionKind) => isGranted(kind),

  async requestPermission(permission: string) {
    report({ kind: 'service', service: 'device', call: 'requestPermission', permission });
    return isGranted(permission);
  },

  async requestMultiple(kinds: PermissionKind[]) {
    for (const kind of kinds) await Permission.requestPermission(kind);
  },
};
