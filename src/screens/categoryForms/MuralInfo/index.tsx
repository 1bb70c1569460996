import { useSeller } from '@/core/store';
import { CategoryId } from '@/domain/categories';
import { isNothing } from '@/domain/money';
import { AmountField, Choices, MissingAnswer, MultiPicker, Ticks } from '@/widgets/form';

import {
  amountError,
  CategoryForm,
  changedFields,
  isComplete,
  saveAnswers,
  saveProfile,
  saveMinimum,
  storedIn,
  textsIn,
  useCategoryForm,
  useMinimum,
} from '../common';

import { DesignPrice } from './DesignPrice';
import { ownPriceError, toolsIn } from './rules';

const projects = [
  'Workshops',
  'Interviews',
  { value: 'Live painting events', label: 'Live Painting Events' },
  'Online Workshop',
  'Tattoo Design',
  { value: 'Canvas commissions', label: 'Canvas Commissions' },
  { value: 'Custom designs for wallpapers or decals', label: 'Custom Designs (Wallpapers/Decals)' },
];

const surfaces = [
  'Un-rendered walls',
  'Rendered walls',
  'Iron corrugated sheets',
  'Uneven surfaces',
  'Furniture',
  'Small Canvas',
  'Big Canvas',
  'Wooden panels',
];

const designWork = [
  'Yes, I do not mind replicating an existing design',
  'Yes, I can replicate designs if it suits my style',
  'No, I paint my designs that have been created after working with the clients',
];

const sells = [
  'Canvases',
  { value: 'Art prints', label: 'Art Prints' },
  { value: 'T-shirts', label: 'T-Shirts' },
];

const checklistNames = {
  open_to_projects: 'projects',
  price_per_sqrm: 'squareMetre',
  typical_charge_for_mural_project: 'designPrice',
  mural_paint_tools: 'paints',
  existing_digital_design_work: 'designWork',
} as const;

export function MuralInfo() {
  const seller = useSeller();
  const minimum = useMinimum(CategoryId.mural);
  const form = useCategoryForm(
    () => ({
      minimum,
      projects: textsIn(storedIn(seller?.open_to_projects)),
      squareMetre: isNothing(seller?.price_per_sqrm) ? '' : seller!.price_per_sqrm!,
      designPrice: seller?.typical_charge_for_mural_project ?? null,
      surfaces: textsIn(storedIn(seller?.painting_surfaces)),
      ...toolsIn(seller),
      designWork: seller?.existing_digital_design_work ?? '',
      sells: textsIn(storedIn(seller?.sell)),
    }),
    'mural answers',
  );
  const { answers } = form;

  async function save() {
    const mandatory = ['minimum', 'projects', 'squareMetre', 'surfaces', 'designWork'] as const;
    const wrong = {
      squareMetre: amountError(answers.squareMetre),
      designPrice: ownPriceError(answers.designPrice, seller?.currency_sign ?? ''),
    };
    if (!isComplete(form, [...mandatory], 'Please fill in all the mandatory fields', wrong)) return;
    const changed = changedFields(form, ({ squareMetre, designPrice, designWork, surfaces, sells }) => ({
      price_per_sqrm: squareMetre,
      typical_charge_for_mural_project: designPrice,
      existing_digital_design_work: designWork,
      painting_surfaces: surfaces,
      sell: sells,
    }));
    const fields = {
      open_to_projects: answers.projects,
      mural_paint_tools: { tools: [...new Set([...answers.paints, ...answers.customTools])] },
      ...changed,
    };
    const notice = 'Mural Details Updated Successfully';
    await saveProfile(
      form,
      () => saveMinimum(CategoryId.mural, form),
      () => saveAnswers({ type: 'seller_info', fields, notice }),
    );
  }

  return (
    <CategoryForm form={form} onSave={save}>
      <MissingAnswer form={form} names={checklistNames} />
      <Ticks
        {...form.pick('projects')}
        label="Are you open to the following projects?"
        mandatory
        options={projects}
      />
      <AmountField
        {...form.text('squareMetre')}
        label="What is your average price per square metre?"
        mandatory
      />
      <DesignPrice {...form.pick('designPrice')} />
      <MultiPicker
        {...form.pick('surfaces')}
        label="What types of surfaces are you comfortable painting on?"
        mandatory
        title="Select Painting Surface"
        placeholder="Select Painting Surface"
        options={surfaces}
        min={1}
      />
      <Ticks
        {...form.pick('paints')}
        label="What do you use to paint?"
        mandatory
        options={[{ value: 'Brush', label: 'Paint Brush' }, 'Aerosol']}
      />
      <MultiPicker
        {...form.pick('customTools')}
        label="Do you have any custom paint tools?"
        placeholder="Select Custom Paint Tools"
        search="Type to Add custom paint Tool.."
        options={[]}
        min={1}
        canAdd
      />
      <Choices
        {...form.pick('designWork')}
        label="Are you open to painting for customers that already have a final digital design that they want to be turned into artwork?"
        mandatory
        stacked
        options={designWork}
      />
      <Ticks {...form.pick('sells')} label="Do you want to sell?" options={sells} />
    </CategoryForm>
  );
}
