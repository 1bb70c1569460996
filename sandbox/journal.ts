/**
 * Keeps a numbered list of entries and offers a masking step for request bodies. The two are
 * separate: add stores what it gets, so a body has to pass through safeBody beforehand.
 */
type Entry = { kind: string; [detail: string]: unknown };

/**
 * Matches whole names in any case: "Token" is masked, "deviceToken" is not.
 */
const SECRET = /^(password|confirm|token|identityToken|cvc|otp|authorization|account_(no|number)|iban)$/i;
/** Operations whose whole body is secret: a card, and the code that stands for a sign-in. */
const SECRET_OPERATIONS = new Set(['saveCard', 'getAccountFromCode']);
const LONGEST = 20_000;

function withoutSecrets(value: unknown): unknown {
  if (typeof value === 'string' && value.length > LONGEST) {
    return `${value.slice(0, 100)}… (${value.length} characters)`;
  }
  // Comes before the general object branch, which would find no entries in a File and lose its
  // name and size.
  if (value instanceof File) return `${value.name} (${value.size} bytes)`;
  if (Array.isArray(value)) return value.map(withoutSecrets);
  if (!value || typeof value !== 'object') return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, inner]) => [name, SECRET.test(name) ? '***' : withoutSecrets(inner)]),
  );
}

export function safeBody(operation: string, body: unknown) {
  if (!SECRET_OPERATIONS.has(operation) || !body) return withoutSecrets(body);
  // Field names stay readable, only their values are masked.
  return Object.fromEntries(Object.keys(body).map((name) => [name, '***']));
}

/** What happened since the last reset, in order. */
export function createJournal() {
  let entries: Entry[] = [];
  let count = 0;
  return {
    add<Added extends Entry>(entry: Added): Added {
      // The very object that is stored is returned, so details added to it later show up in the
      // journal.
      const added = { number: ++count, ...entry };
      entries.push(added);
      return added;
    },
    read: (kind?: string) => (kind ? entries.filter((entry) => entry.kind === kind) : entries),
    clear() {
      entries = [];
      count = 0;
    },
  };
}

export type Journal = ReturnType<typeof createJournal>;
