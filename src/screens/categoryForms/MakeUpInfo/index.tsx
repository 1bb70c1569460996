import { asOne, useForm, useLoad, useSend } from '@/core/hooks';
import { useSeller } from '@/core/store';
import { CategoryId } from '@/domain/categories';
import { storedPlace, unpickedError } from '@/domain/place';
import { PlaceField, Slider, TextField, Ticks } from '@/widgets/form';

import {
  amountIn,
  CategoryForm,
  changedFields,
  isComplete,
  priceError,
  readPrices,
  saveAnswers,
  saveCategory,
  saveMinimum,
  saveSpecialities,
  useCategoryForm,
  useSpecialities,
} from '../common';

import { tables } from './packages';
import { PackageTable } from './PackageTable';
import { nameOf, pricesIn, savePackages } from './pricing';

const category = CategoryId.makeUp;
const notice = 'Make Up & Hair Details Updated Successfully';
const inKm = (distance: number) => `${distance} KM`;

export function MakeUpInfo() {
  const seller = useSeller();
  // Each save changes them, also one that was still on its way when the form was left.
  const [, isSaving] = useSend('make-up answers');
  const rows = useLoad(() => readPrices(category), { when: !isSaving });
  const { offered, specialities } = useSpecialities(category);
  const form = useCategoryForm(
    () => ({
      minimum: amountIn(rows.data, category),
      specialities,
      travel: seller?.makeup_artists_offer_travel ?? '',
      studio: storedPlace(seller?.makeup_artists_studio_addess),
      experience: seller?.makeup_artists_experience ?? '',
      // A slider that nobody has touched is no answer.
      freeTravel: seller?.makeup_artists_far_free_travel ?? null,
      paidTravel: seller?.makeup_artists_max_travel_distance ?? null,
      brands: seller?.makeup_artists_brand_kit ?? '',
    }),
    'make-up answers',
    rows.data !== undefined,
  );
  const prices = useForm(() => pricesIn(rows.data), 'make-up prices', { isThere: rows.data !== undefined });

  const { answers } = form;
  const shown = tables.filter(({ service }) => answers.specialities.includes(String(service)));
  const offeredPackages = shown.flatMap(({ packages }) => packages);

  function isReady() {
    const lacking = 'Please Select at least one Service and Enter Minimum Amount for Project';
    const names = offeredPackages.map(nameOf);
    const wrong = Object.fromEntries(names.map((name) => [name, priceError(prices.answers[name])]));
    const unplaced = { studio: unpickedError(answers.studio) };
    return (
      isComplete(form, ['minimum', 'specialities'], lacking, unplaced) &&
      isComplete(prices, [], undefined, wrong)
    );
  }

  async function save() {
    if (!isReady()) return;
    const fields = changedFields(form, ({ brands, experience, freeTravel, paidTravel, travel, studio }) => ({
      makeup_artists_brand_kit: brands,
      makeup_artists_experience: experience,
      makeup_artists_far_free_travel: freeTravel,
      makeup_artists_max_travel_distance: paidTravel,
      makeup_artists_offer_travel: travel,
      makeup_artists_studio_addess: studio?.text,
    }));
    await saveCategory(
      form,
      () => saveSpecialities(form, notice),
      () => saveAnswers({ type: 'seller_questions', fields, notice }),
      () => saveMinimum(category, form, { always: true }),
      () => savePackages(offeredPackages, prices, notice),
    );
  }

  return (
    <CategoryForm
      form={{ text: form.text, ...asOne(form, prices) }}
      what="make-up answers"
      record="make-up prices"
      onSave={save}
      load={rows}
    >
      <Ticks
        {...form.pick('specialities')}
        label="Select what services you provide:"
        mandatory
        options={offered}
      />
      {shown.map(({ service, packages }) => (
        <PackageTable
          key={service}
          name={offered.find(({ value }) => value === String(service))?.label ?? ''}
          packages={packages}
          form={prices}
        />
      ))}
      <Ticks
        label="Do you offer travel?"
        options={[
          { value: 'mobile', label: 'Mobile Only' },
          { value: 'studio', label: 'Studio Only' },
          { value: 'both', label: 'Both Mobile & Studio' },
        ]}
        value={[String(answers.travel)]}
        // One at most: the last tick takes the place of the others.
        onChange={(ticked) => form.set({ travel: ticked.at(-1) ?? '' })}
      />
      <PlaceField
        {...form.pick('studio')}
        label="What is your studio location?"
        placeholder="Where do you Live?"
        english="address"
        lineOnly
      />
      <TextField
        {...form.text('experience')}
        label="How many years have you been working as a hair/makeup artist?"
        inputMode="numeric"
      />
      <Slider {...form.pick('freeTravel')} label="How far do you offer free travel?" format={inKm} />
      <Slider {...form.pick('paidTravel')} label="Set your maximum travel distance" format={inKm} />
      <TextField
        {...form.text('brands')}
        label="What brands do you carry in your kit?"
        multiline
        numberOfLines={5}
      />
    </CategoryForm>
  );
}
