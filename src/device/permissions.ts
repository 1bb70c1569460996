import { Platform } from 'react-native';
import { check, PERMISSIONS, request, type Permission as DevicePermission } from 'react-native-permissions';

import { PERMISSION_TYPE, type PermissionKind } from './permissionKinds';

export { PERMISSION_TYPE, type PermissionKind };

type Kinds = Partial<Record<PermissionKind, DevicePermission>>;

const ios: Kinds = {
  readStorage: PERMISSIONS.IOS.PHOTO_LIBRARY,
  camera: PERMISSIONS.IOS.CAMERA,
  writeStorage: PERMISSIONS.IOS.PHOTO_LIBRARY_ADD_ONLY,
  tracking: PERMISSIONS.IOS.APP_TRACKING_TRANSPARENCY,
  microphone: PERMISSIONS.IOS.MICROPHONE,
};

const android: Kinds = {
  readStorage: PERMISSIONS.ANDROID.READ_EXTERNAL_STORAGE,
  camera: PERMISSIONS.ANDROID.CAMERA,
  writeStorage: PERMISSIONS.ANDROID.WRITE_EXTERNAL_STORAGE,
  microphone: PERMISSIONS.ANDROID.RECORD_AUDIO,
  bluetoothConnect: PERMISSIONS.ANDROID.BLUETOOTH_CONNECT,
  // The store leaves those for media to galleries. The system's pickers, which we use, ask for none.
};

const onThisDevice = Platform.OS === 'ios' ? ios : android;

const isGranted = (answer: Promise<string>) =>
  answer.then(
    (state) => state === 'granted',
    () => false,
  );

export const Permission = {
  /** Never asks the seller. A kind that this system doesn't have counts as granted. */
  async checkPermission(kind: PermissionKind) {
    const permission = onThisDevice[kind];
    return permission ? isGranted(check(permission)) : true;
  },

  requestPermission: (permission: string) => isGranted(request(permission as DevicePermission)),

  /** Asks one after the other, so that two system prompts never meet. */
  async requestMultiple(kinds: PermissionKind[]) {
    for (const kind of kinds) {
      const permission = onThisDevice[kind];
      if (permission) await Permission.requestPermission(permission);
    }
  },
};
