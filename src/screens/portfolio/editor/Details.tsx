import { listIn } from '@/core/helpers';
import { useRecords, type Form } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';
import type { ServiceSubCategory, ServiceTag } from '@/core/records';
import { useSeller } from '@/core/store';
import { CategoryId } from '@/domain/categories';
import { AmountField, Choices, MultiPicker, Picker, TextField } from '@/widgets/form';

import { FromProfile } from '../FromProfile';
import type { Tags } from '../useTags';

import type { Answers } from './answers';
import { fieldsOf } from './fields';
import { artworkCollections, availabilities, offeredMediums, units } from './lists';

interface Props {
  form: Form<Answers>;
  tags: Tags;
  /** Those of the category that the seller offers. */
  subCategories: ServiceSubCategory[];
}

const tagOptions = (tags: ServiceTag[]) =>
  tags.map(({ tag_id, tag_name }) => ({ value: tag_id, label: tag_name }));

/** What only some categories ask for. */
export function Details({ form, tags: { tags, ...load }, subCategories }: Props) {
  const seller = useSeller();
  const records = useRecords('seller', 'serviceData');
  const { category, subCategory, medium } = form.answers;
  const fields = fieldsOf(form.answers);

  const own = listIn(seller?.tag_id);
  const kinds = tags.filter(({ sub_category_id }) => sub_category_id === subCategory);
  const ownKinds = kinds.filter(({ tag_id }) => own.includes(String(tag_id)));
  const mediums = offeredMediums(category, seller, medium);
  const price = category === CategoryId.wallLocations ? 'Price/month' : 'Price';

  /** Nothing to choose from means that the seller hasn't chosen anything in the profile yet. */
  const chosenBefore = (what: string, { length }: unknown[]) =>
    records.state === 'there' && !length && { disabled: true, info: <FromProfile what={what} /> };

  return (
    <>
      {'tags' in fields && (
        <MultiPicker
          {...form.pick('tags')}
          label="Tags"
          title="Select Tag"
          placeholder="Select Tag"
          mandatory={fields.tags}
          min={1}
          load={load}
          options={tagOptions(tags.filter(({ category_id }) => category_id === category))}
        />
      )}
      {'subCategory' in fields && (
        <Picker
          {...form.pick('subCategory')}
          onChange={(chosen) => form.set(chosen === subCategory ? {} : { subCategory: chosen, kind: null })}
          label="Select Sub Category"
          placeholder="Select Sub Category"
          mandatory={fields.subCategory}
          {...chosenBefore('a Speciality', subCategories)}
          load={records}
          options={subCategories.map(({ id, sub_category_name }) => ({
            value: id,
            label: sub_category_name,
          }))}
        />
      )}
      {'kind' in fields && subCategory !== null && kinds.length > 0 && (
        <Picker
          {...form.pick('kind')}
          label="Select Preferred Sub Category Type"
          placeholder="Select Preferred Sub Category Type"
          {...chosenBefore('a Preferred Speciality', ownKinds)}
          options={tagOptions(ownKinds)}
        />
      )}
      {'price' in fields && (
        <AmountField
          {...form.text('price')}
          onChangeText={(typed) =>
            Number(typed) < 0 ? ShowMessage.message('Price cannot be negative') : form.set({ price: typed })
          }
          label={price}
          placeholder={price}
          mandatory={fields.price}
        />
      )}
      {'medium' in fields && (
        <MultiPicker
          {...form.pick('medium')}
          label="Medium"
          title="Select Mediums"
          placeholder="Select Mediums"
          mandatory={fields.medium}
          min={1}
          {...chosenBefore('Your Materials', mediums)}
          options={mediums}
        />
      )}
      {'collection' in fields && (
        <MultiPicker
          {...form.pick('collection')}
          label="Collection"
          title="Select Collection"
          placeholder="Select Collection"
          mandatory={fields.collection}
          min={1}
          options={artworkCollections}
        />
      )}
      {'availability' in fields && (
        <Picker
          {...form.pick('availability')}
          label="Availability"
          placeholder="Select Availability"
          mandatory={fields.availability}
          options={availabilities}
        />
      )}
      {'height' in fields && (
        <>
          <TextField
            {...form.text('height')}
            inputMode="decimal"
            label="Height"
            placeholder="Height"
            mandatory={fields.height}
          />
          <TextField
            {...form.text('width')}
            inputMode="decimal"
            label="Width"
            placeholder="Width"
            mandatory={fields.width}
          />
          <Choices {...form.pick('unit')} label="Unit" mandatory={fields.height} options={units} />
        </>
      )}
    </>
  );
}
