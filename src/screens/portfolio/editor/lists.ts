import { listIn } from '@/core/helpers';
import type { SellerDetails } from '@/core/records';
import { CategoryId } from '@/domain/categories';
import { sculptureMaterials } from '@/domain/sculptureMaterials';

/** By the names under which the server keeps them, which are lists with commas. */
export const artworkCollections = [
  { value: 'aboriginal', label: 'Aboriginal' },
  { value: 'abstract', label: 'Abstract' },
  { value: 'animals', label: 'Animals' },
  { value: 'australiana', label: 'Australiana' },
  { value: 'beachseascape', label: 'Beach & Seascape' },
  { value: 'fantasy', label: 'Fantasy' },
  { value: 'impressionism', label: 'Impressionism' },
  { value: 'landscape', label: 'Landscape' },
  { value: 'nature', label: 'Nature' },
  { value: 'nude', label: 'Nude' },
  { value: 'outback', label: 'Outback' },
  { value: 'people', label: 'People' },
  { value: 'photography', label: 'Photography' },
  { value: 'pop', label: 'Pop' },
  { value: 'still life', label: 'Still Life' },
];

const artworkMediums = [
  { value: 'acrylic paint', label: 'Acrylic Paint' },
  { value: 'oil paint', label: 'Oil Paint' },
  { value: 'watercolour paint', label: 'Watercolour Paint' },
  { value: 'drawings', label: 'Drawings' },
  { value: 'mixed media', label: 'Mixed Media' },
  { value: 'photograph', label: 'Photograph' },
  { value: 'paint', label: 'Paint' },
  { value: 'resin', label: 'Resin' },
  { value: 'other media', label: 'Other Media' },
];

const materials = sculptureMaterials.map((value) => ({ value, label: value }));

/** Sculptures are made of materials. */
export const mediumsOf = (category: number) =>
  category === CategoryId.sculpture ? materials : artworkMediums;

/** Sculptors choose among the materials of their profile, and may keep what an artwork is made of. */
export function offeredMediums(category: number, seller: SellerDetails | undefined, chosen: string[]) {
  const all = mediumsOf(category);
  if (category !== CategoryId.sculpture) return all;
  const own = listIn(seller?.sculpture_material);
  return all.filter(({ value }) => own.includes(value) || chosen.includes(value));
}

export const units = [
  { value: 'cm', label: 'cm.' },
  { value: 'm', label: 'm.' },
  { value: 'ft', label: 'ft.' },
  { value: 'in', label: 'in.' },
];

export const availabilities = [
  { value: 'available', label: 'Available' },
  { value: 'sold', label: 'Sold' },
];
