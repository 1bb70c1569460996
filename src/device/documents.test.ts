/*
 * Runs four files through `asJpeg` at once, with a picture library that counts how many pictures
 * are open.
 */
import { asJpeg } from './documents';

/**
 * Pictures rendered but not yet released. Jest lets a mock's factory use outer variables only when
 * their names begin with `mock`.
 */
let mockOpen = 0;
let mockMostOpen = 0;
jest.mock('expo-document-picker', () => ({}));
jest.mock('expo-file-system', () => ({}));
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg' },
  ImageManipulator: {
    manipulate: (uri: string) => ({
      async renderAsync() {
        mockMostOpen = Math.max(mockMostOpen, ++mockOpen);
        // Keeps the picture open for a turn, so that a second rendering could overlap and be
        // counted.
        await null;
        // A failed rendering returns nothing to release, so it lowers the count itself.
        if (uri === 'broken') throw new Error(`Loading bitmap failed: ${--mockOpen}`);
        return { saveAsync: async () => ({ uri: `${uri} as jpeg` }), release: () => void mockOpen-- };
      },
      release() {},
    }),
  },
}));

const file = (name: string, uri = name) => ({ name, type: 'image/heic', size: 5, uri });

test('HEIC photos become JPEG, one after the other; what cannot be read stays as it is', async () => {
  const files = [file('Wall.HEIC'), file('b.heic', 'broken'), file('c.heic'), file('heic.pdf')];
  const ready = await Promise.all(files.map(asJpeg));
  expect(ready).toEqual([
    { name: 'Wall.jpg', type: 'jpg', size: 5, uri: 'Wall.HEIC as jpeg' },
    files[1],
    { name: 'c.jpg', type: 'jpg', size: 5, uri: 'c.heic as jpeg' },
    files[3],
  ]);
  expect([mockOpen, mockMostOpen]).toEqual([0, 1]);
});
