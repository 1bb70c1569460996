import { sites } from '@/core/config';
import { readToken } from '@/core/session/token';

import { CheckStatusCode } from './checkStatusCode';
import type { Response, Verb } from './operation';

export const sellerApi = `${sites.seller}/api/`;
const publicApi = `${sites.public}/api/`;

interface RequestOptions {
  fromPublic?: boolean;
  /** A refusal says nothing about the sign-in. */
  keepsSession?: boolean;
}

/** Some phones would wait for an answer as long as the app runs. */
const PATIENCE = 60_000;
/** What even a slow line carries in a millisecond, so that a picture isn't cut off on its way. */
const SLOW_LINE = 10;

let heard = 0;

/** How many requests the server has answered so far. */
export const answersHeard = () => heard;

function parsed(text: string) {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

async function send(
  verb: Verb,
  path: string,
  body: unknown,
  { fromPublic, keepsSession }: RequestOptions = {},
) {
  const content = body === undefined ? undefined : JSON.stringify(body);
  const line = new AbortController();
  const timer = setTimeout(() => line.abort(), PATIENCE + (content?.length ?? 0) / SLOW_LINE);
  try {
    const token = await readToken();
    const reply = await fetch((fromPublic ? publicApi : sellerApi) + path, {
      method: verb,
      // An old answer must not pass for a new one, nor hold the next request back.
      cache: 'no-store',
      headers: {
        ...(token ? { Authorization: `Bearer ${token}` } : {}),
        ...(content === undefined ? {} : { 'Content-Type': 'application/json' }),
      },
      body: content,
      signal: line.signal,
    });
    heard += 1;
    const response: Response<any> = { status: reply.status, data: parsed(await reply.text()) };
    if (!reply.ok && !keepsSession) void CheckStatusCode.checkCode(reply.status, token);
    return response;
  } catch {
    // No reply: the caller gets nothing and decides what to show.
    return undefined;
  } finally {
    clearTimeout(timer);
  }
}

/** The one way to the marketplace's server. It never throws. */
export const Api = {
  get: (path: string, options?: RequestOptions) => send('GET', path, undefined, options),
  post: (path: string, body?: unknown, options?: RequestOptions) => send('POST', path, body, options),
  put: (path: string, body?: unknown, options?: RequestOptions) => send('PUT', path, body, options),
};
