/**
 * Each name maps to itself, so the keys serve both as values at run time and as the union type
 * below.
 */
export const PERMISSION_TYPE = {
  readStorage: 'readStorage',
  camera: 'camera',
  writeStorage: 'writeStorage',
  tracking: 'tracking',
  microphone: 'microphone',
  bluetoothConnect: 'bluetoothConnect',
  mediaImages: 'mediaImages',
  mediaAudio: 'mediaAudio',
  mediaVideo: 'mediaVideo',
} as const;

export type PermissionKind = keyof typeof PERMISSION_TYPE;
