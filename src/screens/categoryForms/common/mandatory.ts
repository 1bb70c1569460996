import type { Form } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';
import { getSeller } from '@/core/store';
import { moneyError, plainAmount } from '@/domain/money';

type Errors<Answers> = { [Name in keyof Answers]?: string };

const isMissing = (answer: unknown) =>
  answer === undefined || answer === null || answer === '' || (Array.isArray(answer) && !answer.length);

/** Why an answer is no amount, if it isn't. */
export function amountError(answer: unknown) {
  const amount = plainAmount(String(answer));
  if (amount === null) return moneyError(String(answer), getSeller()?.currency) ?? 'Please enter an amount';
  return amount.startsWith('-') ? 'Amount cannot be negative' : undefined;
}

/**
 * Whether these answers are there, and nothing else is wrong. If not, each says so at its field, and a notice at
 * the foot.
 */
export function isComplete<Answers extends object>(
  { answers, check }: Pick<Form<Answers>, 'answers' | 'check'>,
  mandatory: (keyof Answers)[],
  notice = 'All Fields are mandatory',
  wrong: Errors<Answers> = {},
) {
  const missing = mandatory.filter((name) => isMissing(answers[name]));
  const errors: Errors<Answers> = {
    ...('minimum' in answers && { minimum: amountError(answers.minimum) }),
    ...wrong,
    ...Object.fromEntries(missing.map((name) => [name, 'This field is mandatory'])),
  };
  if (check(errors)) return true;
  ShowMessage.message(missing.length ? notice : Object.values<string | undefined>(errors).find(Boolean));
  return false;
}
