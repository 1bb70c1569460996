/** Answers as the server stores them: a number equals its text. */
function same(a: unknown, b: unknown) {
  const plain = [a, b].every((value) => typeof value === 'string' || typeof value === 'number');
  return plain ? String(a) === String(b) : JSON.stringify(a) === JSON.stringify(b);
}

/** Those answers that differ from the others. */
export function changesOf<Answers extends object>(answers: Answers, others: Answers) {
  const names = Object.keys(answers) as (keyof Answers)[];
  const changed = names.filter((name) => !same(answers[name], others[name]));
  return Object.fromEntries(changed.map((name) => [name, answers[name]])) as Partial<Answers>;
}

export interface Filled<Answers> {
  /** As the app last read it. */
  record: Answers;
  /** What the server holds as far as the form knows: newer than the record after a save. */
  saved: Answers;
  answers: Answers;
}

/** Takes over what has changed in the record, but for the answers that the seller has changed. */
export function renew<Answers extends object>(filled: Filled<Answers>, record: Answers): Filled<Answers> {
  const arrived = changesOf(record, filled.record);
  return {
    record,
    saved: { ...filled.saved, ...arrived },
    answers: { ...filled.answers, ...arrived, ...changesOf(filled.answers, filled.saved) },
  };
}
