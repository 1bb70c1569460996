import { useForm } from '@/core/hooks';

import { CategoryForm, isComplete, saveCategory, saveMinimum, useMinimum } from './common';

/** The whole form of the categories that ask for nothing else. */
export function MinimumAmountForm({ category }: { category: number }) {
  const minimum = useMinimum(category);
  const form = useForm(() => ({ minimum }), `minimum amount ${category}`);

  async function save() {
    if (isComplete(form, ['minimum'])) await saveCategory(form, () => saveMinimum(category, form));
  }

  return <CategoryForm form={form} what={`category ${category}`} onSave={save} />;
}
