import { useSeller } from '@/core/store';
import { CategoryId } from '@/domain/categories';
import { TextField, Ticks } from '@/widgets/form';

import {
  CategoryForm,
  changedFields,
  isComplete,
  saveAnswers,
  saveCategory,
  saveMinimum,
  saveSpecialities,
  useCategoryForm,
  useMinimum,
  useSpecialities,
} from './common';

interface Props {
  category: number;
  /** Who does this, as in "a professional videographer". */
  profession: string;
  /** Where the seller's record keeps the years. */
  field: 'videographer_experience' | 'tatoo_artists_experience';
  notice: string;
  /** No years at all stand for a question that was never answered. */
  zeroIsNone?: boolean;
}

/** The form of categories that ask for specialities and years of experience. */
function ExperienceForm({ category, profession, field, notice, zeroIsNone }: Props) {
  const seller = useSeller();
  const years = seller?.[field] ?? '';
  const minimum = useMinimum(category);
  const { offered, specialities } = useSpecialities(category);
  const form = useCategoryForm(
    () => ({ minimum, specialities, experience: zeroIsNone && years === 0 ? '' : years }),
    `${profession} answers`,
  );

  async function save() {
    if (!isComplete(form, ['minimum', 'specialities', 'experience'])) return;
    const fields = changedFields(form, ({ experience }) => ({ [field]: experience }));
    await saveCategory(
      form,
      () => saveMinimum(category, form),
      () => saveSpecialities(form, notice),
      () => saveAnswers({ type: 'seller_questions', fields, notice }),
    );
  }

  return (
    <CategoryForm form={form} onSave={save}>
      <Ticks {...form.pick('specialities')} label="Speciality" mandatory options={offered} />
      <TextField
        {...form.text('experience')}
        label={`How many years have you been working as a professional ${profession}?`}
        inputMode="numeric"
      />
    </CategoryForm>
  );
}

export const VideographerInfo = () => (
  <ExperienceForm
    category={CategoryId.videography}
    profession="videographer"
    field="videographer_experience"
    notice="Videographer Details Updated Successfully"
  />
);

export const TattooArtistInfo = () => (
  <ExperienceForm
    category={CategoryId.tattoo}
    profession="tattoo artist"
    field="tatoo_artists_experience"
    notice="Tattoo Artist Details Updated Successfully"
    zeroIsNone
  />
);
