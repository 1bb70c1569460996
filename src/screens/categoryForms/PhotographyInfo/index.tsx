import { useState } from 'react';

import { ApiCall, rowsOf } from '@/core/api';
import { useLoad } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';
import type { Flag } from '@/core/records';
import { getSeller, useSeller } from '@/core/store';
import { CategoryId } from '@/domain/categories';
import { Choices, MissingAnswer, TextField, Ticks } from '@/widgets/form';

import {
  CategoryForm,
  changedFields,
  isComplete,
  listIn,
  saveAnswers,
  saveCategory,
  saveMinimum,
  saveSpecialities,
  ticksIn,
  toggledIn,
  useCategoryForm,
  useMinimum,
  useSpecialities,
  withTicks,
} from '../common';

import { equipment } from './equipment';
import { hasType, typesOf } from './types';

const category = CategoryId.photography;
const notice = 'Photographer Details Updated Successfully';

type YesOrNo = 1 | 0;
const yesOrNo: { value: YesOrNo; label: string }[] = [
  { value: 1, label: 'Yes' },
  { value: 0, label: 'No' },
];
const isYes = (answer: Flag = null): YesOrNo => (answer === 1 ? 1 : 0);

const checklistNames = {
  photography_sub_category: 'specialities',
  tag_id: 'specialities',
  photography_studio_set_up: 'studio',
  photography_processing_skills: 'skills',
  photography_experience: 'experience',
  photography_paid_before: 'paidBefore',
} as const;

export function PhotographyInfo() {
  const seller = useSeller();
  const minimum = useMinimum(category);
  const { offered, specialities } = useSpecialities(category);
  const { data: tags = [], state } = useLoad(async () =>
    rowsOf(await ApiCall.getTagsBySubcategory({ category_id: category, sub_category_id: null })),
  );
  const tagIds = tags.map(({ tag_id }) => tag_id);
  const form = useCategoryForm(
    () => ({
      minimum,
      specialities,
      types: ticksIn(seller?.tag_id, tagIds),
      studio: isYes(seller?.photography_studio_set_up),
      skills: seller?.photography_processing_skills ?? '',
      experience: seller?.photography_experience ?? '',
      paidBefore: isYes(seller?.photography_paid_before),
      equipment: listIn(seller?.photography_equipements),
    }),
    'photographer answers',
    state !== 'loading',
  );
  const { answers } = form;

  const asked = typesOf(tags, offered, answers.specialities);
  /** The specialities that lacked a type at the last try. */
  const [lacking, setLacking] = useState<string[]>([]);

  function isReady() {
    const without = asked.filter((speciality) => !hasType(speciality, answers.types));
    setLacking(without.map(({ value }) => value));
    if (without.length) ShowMessage.message('Please select Preferred Specialty Type.');
    const isRestThere = isComplete(form, ['minimum', 'specialities', 'skills', 'experience']);
    if (without.length && isRestThere) ShowMessage.message('All Fields are mandatory');
    return isRestThere && !without.length;
  }

  async function save() {
    if (!isReady()) return;
    const toggledTypes = toggledIn(form.saved.types, answers.types);
    const fields = changedFields(form, ({ experience, paidBefore, equipment, studio, skills }) => ({
      photography_experience: experience,
      photography_paid_before: paidBefore,
      photography_equipements: equipment && (equipment.join(',') || null),
      photography_studio_set_up: studio,
      photography_processing_skills: skills,
    }));
    await saveCategory(
      form,
      () => saveMinimum(category, form),
      () => saveAnswers({ type: 'seller_questions', fields, notice }),
      () =>
        saveSpecialities(form, notice, ({ types }) => ({
          tag_id: types && withTicks(getSeller()?.tag_id, toggledTypes, types),
        })),
    );
  }

  return (
    <CategoryForm form={form} onSave={save}>
      <MissingAnswer form={form} names={checklistNames} />
      <Ticks {...form.pick('specialities')} label="Speciality" mandatory options={offered} />
      {asked.map((speciality) => (
        <Ticks
          key={speciality.value}
          {...form.pick('types')}
          label={speciality.label}
          mandatory
          info={`Please select your preferred ${speciality.label} photography type.`}
          error={
            lacking.includes(speciality.value) && !hasType(speciality, answers.types)
              ? `Please Select your preferred ${speciality.label} photography type.`
              : undefined
          }
          options={speciality.types}
          selectAll
        />
      ))}
      <Choices
        {...form.pick('studio')}
        label="Do you have a studio set up?"
        mandatory
        options={yesOrNo}
        look="marks"
      />
      <Choices
        {...form.pick('skills')}
        label="Post-Processing Skills"
        mandatory
        options={['Basic', 'Advanced', 'None']}
      />
      <TextField
        {...form.text('experience')}
        label="How many years have you been working as a professional photographer?"
        mandatory
        inputMode="numeric"
      />
      <Choices
        {...form.pick('paidBefore')}
        label="Have you done paid photography before?"
        mandatory
        options={yesOrNo}
        look="marks"
      />
      <Ticks {...form.pick('equipment')} label="Do you have any Special Equipments?" options={equipment} />
    </CategoryForm>
  );
}
