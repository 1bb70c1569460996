import { sendFile } from './sendFile';

const mockDisk = new Map<string, string | Buffer>();
const mockPicked = Buffer.alloc(7_000_001, 'a picture ');
let mockSent = Buffer.alloc(0);
const mockAwake = new Set<string>();

jest.mock('expo-keep-awake', () => ({
  activateKeepAwakeAsync: async (tag: string) => void mockAwake.add(tag),
  deactivateKeepAwake: async (tag: string) => void mockAwake.delete(tag),
}));

jest.mock('expo-file-system', () => ({
  Paths: { cache: 'cache' },
  Directory: function Directory() {
    return { create() {} };
  },
  File: function File(folder: unknown, name = String(folder)) {
    return {
      uri: name,
      get exists() {
        return mockDisk.has(name);
      },
      get size() {
        return mockDisk.get(name)!.length;
      },
      write(text: string, { append = false, encoding = 'utf8' as BufferEncoding } = {}) {
        const held = append ? [Buffer.from(mockDisk.get(name)!)] : [];
        mockDisk.set(name, Buffer.concat([...held, Buffer.from(text, encoding)]));
      },
      copy: async (to: { uri: string }) =>
        mockDisk.set(to.uri, name.endsWith('streamed') ? Buffer.alloc(0) : mockPicked),
      delete: () => mockDisk.delete(name),
      async upload(url: string) {
        expect(mockAwake.size).toBe(1);
        if (url === 'broken') throw new Error('No reply');
        mockSent = Buffer.from(mockDisk.get(name)!);
        return { status: 400, body: 'the answer' };
      },
    };
  },
}));
jest.mock('expo-file-system/legacy', () => ({
  copyAsync: async ({ to }: { to: string }) => mockDisk.set(to, mockPicked),
  async readAsStringAsync(uri: string, { position, length }: { position: number; length: number }) {
    if (uri.includes('%')) throw new Error('iOS 16 finds no such file');
    return (mockDisk.get(uri) as Buffer).subarray(position, position + length).toString('base64');
  },
}));

const request = (url: string, uri: string) => ({
  url,
  uri,
  headers: {},
  before: 'before ',
  after: ' after',
  onProgress() {},
  signal: new AbortController().signal,
});

test.each(['file:///picked', 'file:///Invoice%202.pdf', 'content://cloud/known', 'content://cloud/streamed'])(
  'a large file is sent whole, though it is read in parts, and leaves nothing behind: %s',
  async (uri) => {
    mockDisk.clear();
    if (uri.startsWith('file:')) mockDisk.set(uri, mockPicked);
    const before = mockDisk.size;
    const answer = { status: 400, text: 'the answer' };
    for (const asBase64 of [false, true]) {
      expect(await sendFile({ ...request('https://files.test', uri), asBase64 })).toEqual(answer);
      const file = asBase64 ? Buffer.from(mockPicked.toString('base64')) : mockPicked;
      expect(mockSent.equals(Buffer.concat([Buffer.from('before '), file, Buffer.from(' after')]))).toBe(
        true,
      );
    }
    await expect(sendFile(request('broken', uri))).rejects.toThrow('No reply');
    expect(mockDisk.size).toBe(before);
    expect(mockAwake.size).toBe(0);
  },
);
