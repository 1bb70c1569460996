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

const isTicks = (value: unknown): value is string[] =>
  Array.isArray(value) && value.every((each) => typeof each === 'string');

/** What the seller has ticked and unticked since, done again on a newer list. */
function replay(newer: string[], before: string[], ticked: string[]) {
  const kept = newer.filter((each) => ticked.includes(each) || !before.includes(each));
  return [...kept, ...ticked.filter((each) => !before.includes(each) && !kept.includes(each))];
}

/** Takes over what has changed in the record, but for what the seller has changed. */
export function renew<Answers extends object>(filled: Filled<Answers>, record: Answers): Filled<Answers> {
  const arrived = changesOf(record, filled.record);
  const touched = changesOf(filled.answers, filled.saved);
  for (const name of Object.keys(touched) as (keyof Answers)[]) {
    const [newer, before, ticked] = [arrived[name], filled.saved[name], touched[name]];
    if (isTicks(newer) && isTicks(before) && isTicks(ticked)) {
      touched[name] = replay(newer, before, ticked) as Answers[typeof name];
    }
  }
  return {
    record,
    saved: { ...filled.saved, ...arrived },
    answers: { ...filled.answers, ...arrived, ...touched },
  };
}
