import { openCamera, openCropper } from 'react-native-image-crop-picker';

import { takePhoto } from './photos';

let mockSystem = '';
const mockKept = new Set<string>();
jest.mock('./platform', () => ({
  get platform() {
    return mockSystem;
  },
}));
jest.mock('react-native-image-crop-picker', () => ({ openCamera: jest.fn(), openCropper: jest.fn() }));
jest.mock('expo-file-system/legacy', () => ({}));
jest.mock('expo-file-system', () => ({
  File: function File(uri: string) {
    return { exists: mockKept.has(uri), delete: () => mockKept.delete(uri) };
  },
}));

const cancelled = Object.assign(new Error('User cancelled image selection'), { code: 'E_PICKER_CANCELLED' });

function shoot(system: string) {
  mockSystem = system;
  mockKept.add('file:///tmp/shot.jpg');
  jest.mocked(openCamera).mockResolvedValue({ path: '/tmp/shot.jpg', width: 4032, height: 3024 } as never);
  return takePhoto();
}

test.each([
  ['ios', { width: 4032, height: 3024 }],
  ['android', { width: undefined, height: undefined }],
])('on %s a shot keeps its shape, and only the cropped one is kept', async (system, frame) => {
  jest.mocked(openCropper).mockResolvedValue({ path: '/tmp/cropped.jpg', size: 5 } as never);
  const photo = { name: 'cropped.jpg', type: 'jpg', size: 5, uri: 'file:///tmp/cropped.jpg' };
  expect(await shoot(system)).toEqual(photo);
  const options = jest.mocked(openCropper).mock.lastCall![0];
  expect({ width: options.width, height: options.height }).toEqual(frame);
  expect(mockKept.size).toBe(0);
});

test('turning back is no failure, a broken camera is', async () => {
  jest.mocked(openCropper).mockRejectedValue(cancelled);
  expect(await shoot('ios')).toBeUndefined();
  expect(mockKept.size).toBe(0);
  jest.mocked(openCamera).mockRejectedValueOnce(cancelled);
  expect(await takePhoto()).toBeUndefined();
  jest.mocked(openCamera).mockRejectedValueOnce(new Error('No camera'));
  await expect(takePhoto()).rejects.toThrow('No camera');
});
