/*
 * Checks the phone's photo functions against a mocked picker: which options they pass on each
 * system, what they return, and whether the uncropped shot is deleted. A test sets `mockSystem`
 * and what the picker gives, calls a function, and then looks at its result or at the options of
 * the picker's last call. `mockKept` stands for the files on the disk.
 */
import { openCamera, openCropper, openPicker } from 'react-native-image-crop-picker';

import { cropPhoto, pickPhoto, pickPhotos, takePhoto } from './photos';
import type { Crop } from './pickedFile';

/**
 * Jest lifts the mocks above the imports and lets their factories use outer variables only when
 * the names begin with "mock".
 */
let mockSystem = '';
const mockKept = new Set<string>();
jest.mock('./platform', () => ({
  // A getter, so that a test can change the system after photos.ts has been imported.
  get platform() {
    return mockSystem;
  },
}));
jest.mock('react-native-image-crop-picker', () => ({
  openCamera: jest.fn(),
  openCropper: jest.fn(),
  openPicker: jest.fn(),
}));
jest.mock('./pickerCopies', () => ({ dropOldCopies() {} }));
jest.mock('./redraw', () => ({ redrawAsJpeg: async () => 'redrawn' }));
jest.mock('expo-file-system/legacy', () => ({}));
jest.mock('expo-file-system', () => ({
  // It is called with `new`, which an arrow function would refuse; the object returned here takes
  // the place of the new one. `exists` is settled at that moment, before the cropper opens.
  File: function File(uri: string) {
    return { exists: mockKept.has(uri), delete: () => mockKept.delete(uri) };
  },
}));

/**
 * The code is what tells turning back from a failure; the message isn't looked at.
 */
const cancelled = Object.assign(new Error('User cancelled image selection'), { code: 'E_PICKER_CANCELLED' });

function shoot(system: string) {
  mockSystem = system;
  mockKept.add('file:///tmp/shot.jpg');
  jest.mocked(openCamera).mockResolvedValue({ path: '/tmp/shot.jpg', width: 4032, height: 3024 } as never);
  return takePhoto();
}

// iOS gets the shot's own 4032 by 3024. Android gets no width or height, but 4032 as the largest
// size both ways, since the picture may be turned on its side.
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
  // The shot goes even when the cropper gives no picture.
  expect(mockKept.size).toBe(0);
  jest.mocked(openCamera).mockRejectedValueOnce(cancelled);
  expect(await takePhoto()).toBeUndefined();
  jest.mocked(openCamera).mockRejectedValueOnce(new Error('No camera'));
  await expect(takePhoto()).rejects.toThrow('No camera');
});

test.each<[string, Crop['frame'], object]>([
  ['ios', 'circle', { width: 1000, height: 500, cropperCircleOverlay: true }],
  ['android', 'fixed', { width: 1000, height: 500, cropperCircleOverlay: false }],
  ['ios', 'free', { width: 1000, height: 500, freeStyleCropEnabled: true }],
  // A width and a height would stretch the picture.
  [
    'android',
    'free',
    {
      compressImageMaxWidth: 1000,
      compressImageMaxHeight: 500,
      freeStyleCropEnabled: true,
      width: undefined,
    },
  ],
])('on %s a %s frame', async (system, frame, expected) => {
  mockSystem = system;
  jest.mocked(openCropper).mockResolvedValue({ path: '/tmp/cropped.jpg', size: 5 } as never);
  await cropPhoto('/tmp/a.jpg', { width: 1000, height: 500, frame });
  const options = jest.mocked(openCropper).mock.lastCall![0];
  // Spelling out `width` makes it a property even where the cropper got none; toMatchObject would
  // not accept a missing one for `undefined`.
  expect({ ...options, width: options.width }).toMatchObject(expected);
});

test.each([
  ['image/jpeg', { name: 'a.jpg', type: 'jpg', size: 5, uri: 'file:///tmp/a.jpg' }],
  ['image/png', 'redrawn'],
])('an %s of the library is a JPEG in the end', async (mime, file) => {
  jest.mocked(openPicker).mockResolvedValue({ path: '/tmp/a.jpg', size: 5, mime } as never);
  expect(await pickPhoto()).toEqual(file);
});

test.each([
  ['ios', 0.9],
  ['android', 1],
])('%s writes photos at quality %d, but whole ones of the library at its own', async (system, quality) => {
  mockSystem = system;
  jest.mocked(openPicker).mockResolvedValue([] as never);
  await pickPhotos(2);
  // Browsers can't show what an iPhone takes otherwise.
  const options = { compressImageQuality: quality, forceJpg: true };
  expect(openPicker).toHaveBeenLastCalledWith(expect.objectContaining(options));
  // Only the options matter from here on, so turning back will do as an answer.
  jest.mocked(openPicker).mockRejectedValue(cancelled);
  await pickPhoto();
  const whole = jest.mocked(openPicker).mock.lastCall![0];
  expect(whole).toHaveProperty('forceJpg', true);
  // Without a crop nothing is spread over the options, so the quality is absent on both systems.
  expect(whole).not.toHaveProperty('compressImageQuality');
});

test('of several photos each is called what it is', async () => {
  const picked = [
    { path: '/tmp/1.png', filename: 'wall.png', mime: 'image/png', size: 5 },
    { path: '/tmp/2.jpg', filename: 'wall.heic', mime: 'image/jpeg', size: 5 },
  ];
  jest.mocked(openPicker).mockResolvedValue(picked as never);
  expect((await pickPhotos(2))!.map(({ name, type }) => [name, type])).toEqual([
    ['wall.png', 'image/png'],
    ['wall.jpg', 'jpg'],
  ]);
});
