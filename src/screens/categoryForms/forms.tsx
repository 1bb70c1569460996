import type { ComponentType } from 'react';

import type { FormRoute } from '@/core/navigation';
import { CategoryId } from '@/domain/categories';
import { AdditionalInfoIcon, BasicInfoIcon, type IconProps } from '@/icons';
import { categoryIcons } from '@/widgets';

import { AdditionalInfo } from './AdditionalInfo';
import { BasicInfo } from './BasicInfo';
import { CategoryForm, isComplete, saveCategory, saveMinimum, useCategoryForm, useMinimum } from './common';
import { TattooArtistInfo, VideographerInfo } from './ExperienceForm';
import { BodyArtistInfo, WorkShop } from './listings';
import { MakeUpInfo } from './MakeUpInfo';
import { MuralInfo } from './MuralInfo';
import { PhotographyInfo } from './PhotographyInfo';
import { SculptureInfo } from './SculptureInfo';

/** The whole form of the categories that ask for nothing else. */
function MinimumAmountForm({ category }: { category: number }) {
  const minimum = useMinimum(category);
  const form = useCategoryForm(() => ({ minimum }), `category ${category} answers`);

  async function save() {
    if (isComplete(form, ['minimum'])) await saveCategory(form, () => saveMinimum(category, form));
  }

  return <CategoryForm form={form} onSave={save} />;
}

export interface ProfileForm {
  route: FormRoute;
  /** In the menu and above the form. */
  title: string;
  icon: ComponentType<IconProps>;
  size: number;
  /** The art category; two forms are about none. */
  category?: number;
  Screen: ComponentType;
}

type Row = [category: number, route: FormRoute, title: string];

const form = (...[category, route, title, Screen]: [...Row, ComponentType]): ProfileForm => ({
  ...categoryIcons[category]!,
  category,
  route,
  title,
  Screen,
});

/** The form of a category that asks for its minimum amount only. */
const amountForm = (...row: Row) => form(...row, () => <MinimumAmountForm category={row[0]} />);

export const basicInfo: ProfileForm = {
  route: 'BasicInfo',
  title: 'Basic Info',
  icon: BasicInfoIcon,
  size: 30,
  Screen: BasicInfo,
};

export const additionalInfo: ProfileForm = {
  route: 'AdditionalInfo',
  title: 'Additional Info',
  icon: AdditionalInfoIcon,
  size: 25,
  Screen: AdditionalInfo,
};

/** A new category gets its line here and its route in `core/navigation/routes`. */
export const categoryForms = [
  form(CategoryId.mural, 'MuralInfo', 'Mural / Graffiti', MuralInfo),
  amountForm(CategoryId.illustrator, 'IllustratorInfo', 'Illustrator'),
  form(CategoryId.sculpture, 'SculptureInfo', 'Sculpture', SculptureInfo),
  amountForm(CategoryId.signwriting, 'SignwritingInfo', 'Signwriting'),
  amountForm(CategoryId.canvas, 'CanvasInfo', 'Canvas Art & Painting'),
  form(CategoryId.workshop, 'WorkShop', 'Workshop', WorkShop),
  amountForm(CategoryId.mosaic, 'MosaicInfo', 'Mosaic Artists'),
  amountForm(CategoryId.chalk, 'ChalkInfo', 'Chalk Artists'),
  form(CategoryId.tattoo, 'TattooArtistInfo', 'Tattoo Artists', TattooArtistInfo),
  amountForm(CategoryId.nft, 'NftInfo', 'NFT'),
  form(CategoryId.photography, 'PhotographyInfo', 'Photographer', PhotographyInfo),
  form(CategoryId.makeUp, 'MakeUpInfo', 'Make Up & Hair', MakeUpInfo),
  form(CategoryId.bodyArt, 'BodyArtistInfo', 'Body Artist', BodyArtistInfo),
  form(CategoryId.videography, 'VideographerInfo', 'Videographer', VideographerInfo),
  amountForm(CategoryId.caligraphy, 'CaligraphersInfo', 'Caligraphers'),
  amountForm(CategoryId.portrait, 'PortraitInfo', 'Portrait Artists'),
  amountForm(CategoryId.sketch, 'SketchInfo', 'Sketch Artists'),
  amountForm(CategoryId.jewellery, 'JewelleryInfo', 'Jewellery Artists'),
  amountForm(CategoryId.livePainting, 'LivePaintingInfo', 'Live Painting'),
];

export const profileForms = [basicInfo, ...categoryForms, additionalInfo];
