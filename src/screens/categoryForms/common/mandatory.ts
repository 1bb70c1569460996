import type { Form } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';
import { plainAmount } from '@/domain/money';

const isMissing = (answer: unknown) =>
  answer === undefined || answer === null || answer === '' || (Array.isArray(answer) && !answer.length);

function errorIn(name: string, answer: unknown) {
  if (isMissing(answer)) return 'This field is mandatory';
  if (name !== 'minimum') return undefined;
  const amount = plainAmount(String(answer));
  if (amount === null) return 'Please enter an amount';
  return amount.startsWith('-') ? 'Amount cannot be negative' : undefined;
}

/** Whether these answers are there. If not, each says so at its field, and the notice at the foot. */
export function isComplete<Answers extends object>(
  { answers, check }: Pick<Form<Answers>, 'answers' | 'check'>,
  mandatory: (keyof Answers & string)[],
  notice = 'All Fields are mandatory',
) {
  const errors = Object.fromEntries(mandatory.map((name) => [name, errorIn(name, answers[name])]));
  const isThere = check(errors as Parameters<typeof check>[0]);
  if (!isThere)
    ShowMessage.message(mandatory.some((name) => isMissing(answers[name])) ? notice : errors.minimum);
  return isThere;
}
