import type { Value } from '@/core/records';

export type Verb = 'GET' | 'POST' | 'PUT';
export type Id = number | string;

/** The body of almost every server answer. `success` is the only test of whether it worked. */
export interface ServerReply<Result = unknown> {
  success?: boolean;
  /** The server sends the empty text where there is nothing. */
  result?: Result | '';
  message?: string;
  token?: string;
  suspended?: boolean;
  suspend?: boolean;
  url?: string;
  urls?: { link: string; name: string }[];
}

export interface Response<Body> {
  status: number;
  data: Body;
}

interface Options {
  base?: 'public';
  /** A refusal says nothing about the sign-in. */
  keepsSession?: boolean;
  /** Sends the body as the one member of this name. */
  wrap?: string;
}

export interface Operation<Args extends unknown[] = unknown[], Body = unknown> extends Options {
  verb: Verb;
  /** `{0}` is the first argument, and so on; the argument that the path doesn't use is the body. */
  path: string;
  /** The tables of its answer. */
  reply?: object;
  /** Carries the types only. */
  types?: (args: Args) => Body;
}

interface PlainOperation<Args extends unknown[]> extends Operation<Args, ServerReply> {
  /** Names the table of the record that comes as `result`; in brackets, that of each row. */
  gives: <Result>(result: Result) => Operation<Args, ServerReply<Value<Result>>>;
}

/** An operation that answers with a `ServerReply`. */
export function operation<Args extends unknown[] = []>(
  verb: Verb,
  path: string,
  options: Options = {},
): PlainOperation<Args> {
  const plain = { verb, path, ...options };
  return { ...plain, gives: (result) => ({ ...plain, reply: { result } }) };
}

/** An operation whose answer is the bare body. */
export function bareOperation<Args extends unknown[] = [], Body = unknown>(
  verb: Verb,
  path: string,
  options: Options = {},
): Operation<Args, Body> {
  return { verb, path, ...options };
}

/** An id from outside must not be able to lead to another address. */
function pathParameter(value: unknown) {
  if (value === undefined || value === null) throw new Error('A path parameter is missing');
  const [, id, suffix] = /^([^?]*)(\?[\w=&-]*)?$/s.exec(String(value)) ?? ['', String(value), ''];
  if (!id || /^\.+$/.test(id)) throw new Error(`Not a path parameter: ${id}`);
  return encodeURIComponent(id) + (suffix ?? '');
}

export function requestOf({ path, verb, wrap }: Operation, args: unknown[]) {
  const used = new Set<number>();
  const address = path.replace(/\{(\d)\}/g, (_, index) => {
    used.add(Number(index));
    return pathParameter(args[Number(index)]);
  });
  const body = verb === 'GET' ? undefined : args.find((_, index) => !used.has(index));
  return { address, body: wrap ? { [wrap]: body } : body };
}
