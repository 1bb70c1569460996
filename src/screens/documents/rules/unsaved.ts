import type { PaymentRow } from './payments';
import { isEntryTyped, type Line, type Written } from './written';

const signs: Record<string, string> = { lt: '<', gt: '>', quot: '"', '#039': "'", '#39': "'" };

/** The server may keep signs, line breaks and blanks in its own way, and signs once more at each save. */
const plain = (text: string) =>
  (text ?? '')
    .replace(/&(amp;)+/gi, '&')
    .replace(/<br\s*\/?>|&nbsp;/gi, ' ')
    .replace(/&(#?\w+);/g, (sign, name) => signs[name] ?? sign)
    .replace(/\s+/g, ' ')
    .trim();

/** How each field counts when documents are compared. It names them all, so that none is forgotten. */
type Counting<Its> = { [Field in keyof Its]-?: (value: Its[Field]) => unknown };

const asItIs = (value: unknown) => value;
const ignored = () => undefined;

function comparable<Its extends object>(its: Its, counting: Counting<Its>) {
  const fields = Object.keys(counting) as (keyof Its)[];
  return JSON.stringify(Object.fromEntries(fields.map((field) => [field, counting[field](its[field])])));
}

/** The server may give them back in another order. */
const inAnyOrder =
  <Row extends object>(counting: Counting<Row>) =>
  (rows: Row[]) =>
    rows.map((row) => comparable(row, counting)).sort();

const ofLine: Counting<Line> = { key: ignored, item: plain, amount: asItIs, record: ignored };

/** The server keeps no shares, and what is paid is up to the client. */
const ofPayment: Counting<PaymentRow> = {
  ...ofLine,
  amountPercentage: ignored,
  typed: ignored,
  is_approved: ignored,
};

type Rows = Pick<Written, 'lines' | 'payments'>;
const ofRows: Counting<Rows> = { lines: inAnyOrder(ofLine), payments: inAnyOrder(ofPayment) };

const ofDocument: Counting<Written> = {
  ...ofRows,
  to: plain,
  currency: asItIs,
  isGstRegistered: asItIs,
  isDraft: asItIs,
  entry: ignored,
  removedLines: ignored,
  removedPayments: ignored,
};

/** What the client pays for, and how. */
export const rowText = (its: Rows) => comparable(its, ofRows);

/** All that the server is told. It has arrived when the document that is there says the same. */
export const contentOf = (written: Written) => comparable(written, ofDocument);

/** Tells whether a document is still as it was. Neither a payment of the client nor its way to them changes it. */
export const versionOf = (written: Written) => contentOf({ ...written, isDraft: undefined });

/** What the server is asked for when the answer to a document was lost. */
export interface Trace {
  /** Under which it is looked for. */
  number: number;
  content: string;
  /** It goes to the client. */
  isNews?: boolean;
}

/**
 * `stored` is what the server has right before. What the client is sent once more as it was can't be told from what
 * they have: then nothing counts as arrived.
 */
export function traceOf(
  written: Written,
  number: number,
  stored: Written | undefined,
  isNews: boolean,
): Trace {
  const content = contentOf(written);
  return { number, content: isNews && stored && contentOf(stored) === content ? '' : content, isNews };
}

/** Told where no answer came and nobody can look up what became of it. */
export const inDoubt = ({ content }: Trace) =>
  content
    ? undefined
    : 'No answer came. Your client may have this offer already: please check with them before you send it again.';

export const hasArrived = ({ content }: Trace, stored: Written | undefined) =>
  stored !== undefined && content === contentOf(stored);

/** What the device keeps of a document until the server has it. */
export interface Kept {
  written: Written;
  /**
   * The version with which the form began, and those that it has sent since. Any other that the server has was made
   * elsewhere.
   */
  known: string[];
  /** One that was made elsewhere. The seller has been told that saving takes its place. */
  replaces?: string;
  /** Under which it was sent last. */
  number?: number;
}

/** What stands in a field that hasn't been taken over counts, too. */
const isTyping = (written: Written) =>
  isEntryTyped(written) || written.payments.some(({ typed }) => typed !== undefined);

/** Under which the server has, or had, the rows of a document. A new one has none. */
export const idsIn = ({ lines, payments, removedLines, removedPayments }: Written) =>
  [...[...lines, ...payments].map(({ record }) => record), ...removedLines, ...removedPayments]
    .map(({ invoice_detail_id }) => invoice_detail_id)
    .filter(Boolean);

/** What the server has was made elsewhere since this was begun. */
export function isOlder({ known, replaces }: Kept, stored: Written) {
  const version = versionOf(stored);
  return version === replaces || !known.includes(version);
}

/** What the server has is what was sent from here: that stands behind the version with which the form began. */
export const isSentFrom = ({ known }: Kept, stored: Written) => known.indexOf(versionOf(stored)) > 0;

/** After a deletion the next document may get the number. The two have no row in common. */
export function isOfAnother({ written, known, replaces }: Kept, stored: Written) {
  const ids = idsIn(written);
  if (!ids.length || [...known, replaces].includes(versionOf(stored))) return false;
  return !idsIn(stored).some((id) => ids.includes(id));
}

/** False while nothing has been changed, and once the server has it. */
export function isUnsaved({ written, known }: Kept, stored: Written | undefined) {
  const version = versionOf(written);
  if (isTyping(written) || !known.includes(version)) return true;
  return known.length > 1 && !(stored && versionOf(stored) === version);
}

/** The addressee can be saved alone. */
export const isSameButName = (written: Written, stored: Written) =>
  !isUnsaved({ written: { ...written, to: stored.to }, known: [versionOf(stored)] }, stored);
