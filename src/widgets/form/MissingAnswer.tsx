import { useHandedBack } from '@/core/navigation';

interface Props<Answers extends object> {
  form: { answers: Answers; check(errors: object): unknown };
  /** The answers that give what the profile's checklist names. */
  names: { [item: string]: keyof Answers };
}

/**
 * Leads whoever comes from the profile's checklist to the field of what is missing there. Stands among the fields: they
 * have to be there first.
 */
export function MissingAnswer<Answers extends object>({ form, names }: Props<Answers>) {
  useHandedBack<string>('missing', (item) => {
    if (item in names) form.check({ [names[item]]: 'This is still missing in your profile' });
  });
  return null;
}
