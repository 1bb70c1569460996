import { asIs, type Value } from './fields';

type Read = (came: any) => unknown;

const pass = asIs<any>();
const isRecord = (came: unknown): came is Record<string, unknown> =>
  typeof came === 'object' && came !== null;

function rowsReader(row: unknown): Read {
  const read = readerOf(row);
  return (came) => {
    // In the place of an empty list the server may send a text, or nothing.
    if (!Array.isArray(came)) return undefined;
    if (read !== pass) for (let at = 0; at < came.length; at++) came[at] = read(came[at]);
    return came;
  };
}

function recordReader(table: object): Read {
  const fields = Object.entries(table)
    .map(([name, kind]) => ({ name, read: readerOf(kind) }))
    .filter(({ read }) => read !== pass);
  return (came: unknown) => {
    if (!isRecord(came)) return came;
    for (const { name, read } of fields) {
      const value = came[name];
      if (value === undefined) continue;
      const meant = read(value);
      if (meant !== value) came[name] = meant;
    }
    return came;
  };
}

/** Each table is looked through once: thousands of rows follow it. */
const readers = new WeakMap<object, Read>();

function readerOf(kind: any): Read {
  if (typeof kind === 'function') return kind;
  let read = readers.get(kind);
  if (!read) readers.set(kind, (read = Array.isArray(kind) ? rowsReader(kind[0]) : recordReader(kind)));
  return read;
}

/** What came, with its fields as their table says. It is changed in place. */
export const readAs = <Kind>(kind: Kind, came: unknown) => readerOf(kind)(came) as Value<Kind>;

/** What a field holds as JSON: one that nobody can read is nothing. */
export function readJson<Kind>(kind: Kind, json: string | null | undefined) {
  try {
    const found = readAs(kind, JSON.parse(json || 'null'));
    return isRecord(found) ? found : undefined;
  } catch {
    return undefined;
  }
}
