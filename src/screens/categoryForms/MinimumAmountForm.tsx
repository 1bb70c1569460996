import { useForm } from '@/core/hooks';

import { CategoryForm, isComplete, saveCategory, saveMinimum, useMinimum } from './common';

/** The whole form of the categories that ask for nothing else. */
export function MinimumAmountForm({ category }: { category: number }) {
  const what = `category ${category}`;
  const minimum = useMinimum(category);
  const form = useForm(() => ({ minimum }), `${what} answers`);

  async function save() {
    if (isComplete(form, ['minimum'])) await saveCategory(form, () => saveMinimum(category, form));
  }

  return <CategoryForm form={form} what={what} onSave={save} />;
}
