import { useSeller } from '@/core/store';
import { CategoryId } from '@/domain/categories';
import { sculptureMaterials } from '@/domain/sculptureMaterials';
import { Choices, MissingAnswer, SectionTitle, TextField, Ticks } from '@/widgets/form';

import {
  CategoryForm,
  changedFields,
  isComplete,
  listIn,
  saveAnswers,
  saveCategory,
  saveMinimum,
  saveSpecialities,
  useCategoryForm,
  useMinimum,
  useSpecialities,
} from './common';

const notice = 'Sculpture Details Updated Successfully';

const checklistNames = {
  sculpture_sub_category: 'specialities',
  sculpture_material: 'materials',
  sculpture_shipping: 'shipping',
} as const;

export function SculptureInfo() {
  const seller = useSeller();
  const minimum = useMinimum(CategoryId.sculpture);
  const { offered, specialities } = useSpecialities(CategoryId.sculpture);
  const form = useCategoryForm(
    () => ({
      minimum,
      specialities,
      experience: seller?.sculpture_experience ?? '',
      materials: listIn(seller?.sculpture_material),
      shipping: seller?.sculpture_shipping ?? '',
      sizes: listIn(seller?.sculpture_size),
    }),
    'sculpture answers',
  );

  async function save() {
    if (!isComplete(form, ['minimum', 'specialities', 'materials', 'shipping'])) return;
    const fields = changedFields(form, ({ experience, shipping, materials, sizes }) => ({
      sculpture_experience: experience,
      sculpture_shipping: shipping,
      sculpture_material: materials?.join(','),
      sculpture_size: sizes?.join(','),
    }));
    await saveCategory(
      form,
      () => saveMinimum(CategoryId.sculpture, form),
      () => saveSpecialities(form, notice),
      () => saveAnswers({ type: 'seller_questions', fields, notice }),
    );
  }

  return (
    <CategoryForm form={form} onSave={save}>
      <MissingAnswer form={form} names={checklistNames} />
      <SectionTitle title="Types of Sculptures" mandatory />
      <Ticks
        {...form.pick('specialities')}
        accessibilityLabel="Types of Sculptures"
        info="Please choose your preferred types of sculptures."
        options={offered}
        selectAll
      />
      <TextField
        {...form.text('experience')}
        label="How many years have you been working as a professional Sculpture Artist?"
        inputMode="numeric"
      />
      <SectionTitle title="Materials Used" mandatory />
      <Ticks
        {...form.pick('materials')}
        accessibilityLabel="Materials Used"
        info="Please choose your preferred materials for sculpting."
        options={sculptureMaterials}
        selectAll
      />
      <Choices
        {...form.pick('shipping')}
        label="Will you be comfortable in helping ship the Sculpture? (Shipping cost to be added in the invoice)"
        mandatory
        options={['Yes', 'No', 'Can Arrange a Vendor']}
      />
      <SectionTitle title="Sizes of Sculptures Created" />
      <Ticks
        {...form.pick('sizes')}
        accessibilityLabel="Sizes of Sculptures Created"
        options={['Large', 'Life Size', 'Medium', 'Monumental', 'Small']}
      />
    </CategoryForm>
  );
}
