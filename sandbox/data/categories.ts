import type { ServiceCategory } from '../../src/core/records';

const names: Record<number, string> = {
  1: 'Mural / Graffiti',
  32: 'Illustrator',
  35: 'Sculpture',
  37: 'Signwriting',
  40: 'Canvas Art & Painting',
  41: 'Workshop',
  42: 'Mosaic Artists',
  43: 'Chalk Artists',
  44: 'Tattoo Artists',
  46: 'NFT',
  47: 'Photographer',
  48: 'Make Up & Hair',
  49: 'Body Artist',
  50: 'Videographer',
  51: 'Caligraphers',
  52: 'Portrait Artists',
  53: 'Sketch Artists',
  54: 'Jewellery Artists',
  55: 'Wall Locations',
  56: 'Live Painting',
};

export const categories: ServiceCategory[] = Object.entries(names).map(([id, category_name]) => ({
  category_id: Number(id),
  category_name,
}));

export const categoryName = (id: unknown) => names[Number(id)] ?? 'Other';
