import type { ServiceSubCategory, ServiceTag } from '../../src/core/records';

const subCategoryNames: Record<number, Record<number, string>> = {
  35: { 70: 'Stone', 71: 'Wood', 72: 'Metal', 73: 'Clay' },
  44: { 60: 'Realism', 61: 'Japanese', 62: 'Fine Line' },
  47: { 99: 'Wedding', 101: 'Portrait', 102: 'Event', 103: 'Product', 104: 'Real Estate' },
  48: {
    26: 'Non Bridal',
    27: 'Bridal',
    41: 'Bridesmaids',
    42: 'Mother of the Bride',
    43: 'Flower Girl',
    44: 'Halloween',
    45: 'Men',
    46: 'Drag',
  },
  49: { 55: 'Body Painting', 56: 'Henna', 57: 'Face Painting' },
  50: { 65: 'Weddings', 66: 'Commercials', 67: 'Music Videos' },
};

export const subCategories: ServiceSubCategory[] = Object.entries(subCategoryNames).flatMap(
  ([category, names]) =>
    Object.entries(names).map(([id, sub_category_name]) => ({
      id: Number(id),
      category_id: Number(category),
      sub_category_name,
    })),
);

const tag = (
  tag_id: number,
  tag_name: string,
  category_id: number,
  sub_category_id: number | null = null,
): ServiceTag => ({
  tag_id,
  tag_name,
  category_id,
  sub_category_id,
});

export const tags: ServiceTag[] = [
  ...['Abstract', 'Botanical', 'Geometric', 'Lettering', 'Portrait', 'Street Art', 'Surreal'].map(
    (name, index) => tag(index + 1, name, 1),
  ),
  tag(201, 'Ceremony', 47, 99),
  tag(202, 'Elopement', 47, 99),
  tag(203, 'Family', 47, 101),
  tag(204, 'Headshot', 47, 101),
  tag(205, 'Conference', 47, 102),
  tag(206, 'On White', 47, 103),
  tag(207, 'Interior', 47, 104),
];

const stateNames: Record<number, Record<number, string>> = {
  1: { 32: 'New York', 38: 'Oregon', 44: 'Texas' },
  2: {
    1: 'Australian Capital Territory',
    2: 'New South Wales',
    3: 'Northern Territory',
    4: 'Queensland',
    5: 'South Australia',
    6: 'Tasmania',
    7: 'Victoria',
    8: 'Western Australia',
  },
};

export const statesOf = (countryId: number) =>
  Object.entries(stateNames[countryId] ?? {}).map(([id, name]) => ({
    id: Number(id),
    state_id: Number(id),
    state_name: name,
    country_id: countryId,
  }));
