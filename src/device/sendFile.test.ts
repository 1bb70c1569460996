import { sendFile } from './sendFile';

const mockDisk = new Map<string, string>();
const mockPicked = Buffer.alloc(7_000_001, 'a picture ');
let mockSent = '';

jest.mock('expo-file-system', () => ({
  Paths: { cache: 'cache' },
  File: function File(_folder: string, name: string) {
    return {
      get exists() {
        return mockDisk.has(name);
      },
      write: (text: string, { append = false } = {}) =>
        mockDisk.set(name, append ? mockDisk.get(name) + text : text),
      delete: () => mockDisk.delete(name),
      async upload(url: string) {
        if (url === 'broken') throw new Error('No reply');
        mockSent = mockDisk.get(name)!;
        return { status: 400, body: 'the answer' };
      },
    };
  },
}));
jest.mock('expo-file-system/legacy', () => ({
  readAsStringAsync: async (_: string, { position, length }: { position: number; length: number }) =>
    mockPicked.subarray(position, position + length).toString('base64'),
}));

const request = (url: string) => ({
  url,
  headers: {},
  uri: 'file:///picked',
  before: '{"content":"',
  after: '"}',
  onProgress() {},
  signal: new AbortController().signal,
});

test('a large file is sent whole, though it is read in parts, and leaves nothing behind', async () => {
  expect(await sendFile(request('https://files.test'))).toBe('the answer');
  expect(Buffer.from(JSON.parse(mockSent).content, 'base64').equals(mockPicked)).toBe(true);
  await expect(sendFile(request('broken'))).rejects.toThrow('No reply');
  expect(mockDisk.size).toBe(0);
});
