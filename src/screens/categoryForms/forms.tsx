import type { ComponentType } from 'react';

import type { FormRoute } from '@/core/navigation';
import { CategoryId } from '@/domain/categories';
import * as Icons from '@/icons';

import { AdditionalInfo } from './AdditionalInfo';
import { BasicInfo } from './BasicInfo';
import { TattooArtistInfo, VideographerInfo } from './ExperienceForm';
import { BodyArtistInfo, WorkShop } from './listings';
import { MakeUpInfo } from './MakeUpInfo';
import { MinimumAmountForm } from './MinimumAmountForm';
import { MuralInfo } from './MuralInfo';
import { PhotographyInfo } from './PhotographyInfo';
import { SculptureInfo } from './SculptureInfo';

export interface ProfileForm {
  route: FormRoute;
  /** In the menu and above the form. */
  title: string;
  icon: ComponentType<Icons.IconProps>;
  size: number;
  /** The art category; two forms are about none. */
  category?: number;
  /** Nothing until it is built. */
  Screen?: ComponentType;
}

type Row = [
  category: number,
  route: FormRoute,
  title: string,
  icon: ProfileForm['icon'],
  size: number,
  Screen?: ComponentType,
];

const form = (...[category, route, title, icon, size, Screen]: Row): ProfileForm => ({
  category,
  route,
  title,
  icon,
  size,
  Screen,
});

/** The form of a category that asks for its minimum amount only. */
const amountForm = (...row: Row) => ({
  ...form(...row),
  Screen: () => <MinimumAmountForm category={row[0]} />,
});

export const basicInfo: ProfileForm = {
  route: 'BasicInfo',
  title: 'Basic Info',
  icon: Icons.BasicInfoIcon,
  size: 30,
  Screen: BasicInfo,
};

export const additionalInfo: ProfileForm = {
  route: 'AdditionalInfo',
  title: 'Additional Info',
  icon: Icons.AdditionalInfoIcon,
  size: 25,
  Screen: AdditionalInfo,
};

/** A new category gets its line here and its route in `core/navigation/routes`. */
export const categoryForms = [
  form(CategoryId.mural, 'MuralInfo', 'Mural / Graffiti', Icons.MuralIcon, 35, MuralInfo),
  amountForm(CategoryId.illustrator, 'IllustratorInfo', 'Illustrator', Icons.IllustratorIcon, 30),
  form(CategoryId.sculpture, 'SculptureInfo', 'Sculpture', Icons.SculptureIcon, 30, SculptureInfo),
  amountForm(CategoryId.signwriting, 'SignwritingInfo', 'Signwriting', Icons.SignwritingIcon, 35),
  amountForm(CategoryId.canvas, 'CanvasInfo', 'Canvas Art & Painting', Icons.CanvasIcon, 30),
  form(CategoryId.workshop, 'WorkShop', 'Workshop', Icons.WorkshopIcon, 25, WorkShop),
  amountForm(CategoryId.mosaic, 'MosaicInfo', 'Mosaic Artists', Icons.MosaicArtistIcon, 25),
  amountForm(CategoryId.chalk, 'ChalkInfo', 'Chalk Artists', Icons.ChalkArtistIcon, 20),
  form(CategoryId.tattoo, 'TattooArtistInfo', 'Tattoo Artists', Icons.TattooArtistIcon, 30, TattooArtistInfo),
  amountForm(CategoryId.nft, 'NftInfo', 'NFT', Icons.NFTIcon, 35),
  form(
    CategoryId.photography,
    'PhotographyInfo',
    'Photographer',
    Icons.PhotographerIcon,
    30,
    PhotographyInfo,
  ),
  form(CategoryId.makeUp, 'MakeUpInfo', 'Make Up & Hair', Icons.MakeUpArtistIcon, 25, MakeUpInfo),
  form(CategoryId.bodyArt, 'BodyArtistInfo', 'Body Artist', Icons.BodyArtistIcon, 30, BodyArtistInfo),
  form(
    CategoryId.videography,
    'VideographerInfo',
    'Videographer',
    Icons.VideographerIcon,
    30,
    VideographerInfo,
  ),
  amountForm(CategoryId.caligraphy, 'CaligraphersInfo', 'Caligraphers', Icons.CaligraphyIcon, 25),
  amountForm(CategoryId.portrait, 'PortraitInfo', 'Portrait Artists', Icons.PortraitArtistIcon, 30),
  amountForm(CategoryId.sketch, 'SketchInfo', 'Sketch Artists', Icons.SketchArtistIcon, 30),
  amountForm(CategoryId.jewellery, 'JewelleryInfo', 'Jewellery Artists', Icons.JewelleryIcon, 35),
  amountForm(CategoryId.livePainting, 'LivePaintingInfo', 'Live Painting', Icons.LivePaintingIcon, 25),
];

export const profileForms = [basicInfo, ...categoryForms, additionalInfo];
