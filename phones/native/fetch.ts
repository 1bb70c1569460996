import http from 'node:http';

const { modules, SharedObject } = (globalThis as any).expo;

/** What Expo's `fetch` asks the phone for. */
class NativeResponse extends SharedObject {
  reply?: http.IncomingMessage;
  content = Buffer.alloc(0);
  get status() {
    return this.reply?.statusCode ?? -1;
  }
  get statusText() {
    return this.reply?.statusMessage ?? '';
  }
  get _rawHeaders() {
    return Object.entries(this.reply?.headers ?? {}).map(([name, value]) => [name, String(value)]);
  }
  get redirected() {
    return false;
  }
  async arrayBuffer() {
    return new Uint8Array(this.content).buffer;
  }
  async text() {
    return this.content.toString();
  }
}

let waiting = 0;

/** Whether the app still waits for an answer. */
export const isWaiting = () => waiting > 0;

class NativeRequest extends SharedObject {
  request?: http.ClientRequest;

  constructor(readonly response: NativeResponse) {
    super();
  }

  start(url: string, { headers, method }: any, body: Uint8Array | null) {
    waiting += 1;
    return new Promise<void>((resolve, reject) => {
      // A connection that is kept open would keep the test from ending.
      const options = { method, headers: Object.fromEntries(headers), agent: false as const };
      this.request = http.request(url, options, async (reply) => {
        const parts: Buffer[] = [];
        for await (const part of reply) parts.push(part);
        this.response.reply = reply;
        this.response.content = Buffer.concat(parts);
        resolve();
      });
      this.request.on('error', reject);
      this.request.end(body ?? undefined);
    }).finally(() => (waiting -= 1));
  }

  cancel() {
    this.request?.destroy(new Error('Cancelled'));
  }
}

Object.assign(modules.ExpoFetchModule, { NativeRequest, NativeResponse });
