import type { Form } from '@/core/hooks';
import { useHandedBack } from '@/core/navigation';

interface Props<Answers extends object> {
  form: Pick<Form<Answers>, 'check'>;
  /** The form's own names for what the profile's checklist names. */
  names: { [item: string]: keyof Answers };
}

/**
 * Leads whoever comes from the profile's checklist to the field of what is missing there. Stands among the fields: they
 * have to be there first.
 */
export function MissingAnswer<Answers extends object>({ form, names }: Props<Answers>) {
  useHandedBack<string>('missing', (item) => {
    if (!(item in names)) return;
    form.check({ [names[item]]: 'This is still missing in your profile' } as Parameters<
      typeof form.check
    >[0]);
  });
  return null;
}
