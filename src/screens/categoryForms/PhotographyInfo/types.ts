import type { ServiceTag } from '@/core/records';

interface Speciality {
  value: string;
  label: string;
}

/** The types of photography to choose from, for each ticked speciality that has any. */
export const typesOf = (tags: ServiceTag[], offered: Speciality[], ticked: string[]) =>
  [...ticked].sort().flatMap((id) => {
    const speciality = offered.find(({ value }) => value === id);
    const types = tags
      .filter(({ sub_category_id }) => String(sub_category_id) === id)
      .map(({ tag_id, tag_name }) => ({ value: String(tag_id), label: tag_name }));
    return speciality && types.length ? { ...speciality, types } : [];
  });

type Types = ReturnType<typeof typesOf>[number];

export const hasType = ({ types }: Types, ticked: string[]) =>
  types.some(({ value }) => ticked.includes(value));
