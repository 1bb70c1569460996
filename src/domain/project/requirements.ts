/*
 * Turns a job into the labelled rows that describe what the client wants. Small functions each
 * work out one row or a few, and some look up names in the service's lists by id. All rows are
 * first put into one ordered list, with null as the value where there is nothing to show; those
 * are dropped at the end. An empty text is not null, so its row stays.
 */
import type { CommonServiceForSeller, Job } from '@/core/records';

import { CategoryId } from '../categories';
import { isPresent } from '../orderFacts';

import { returnDeadlineDateTypeText } from './deadline';
import { lengthText } from './lengthText';
import { plainText } from './plainText';
import { sizeName } from './sizeName';

/**
 * 'shoot' is also the kind of a sub-category outside photography and sculpture, so it doesn't tell
 * that the job is a photo shoot.
 */
export type RequirementKind =
  | 'category'
  | 'shoot'
  | 'sculpting'
  | 'shipping'
  | 'material'
  | 'shootTag'
  | 'design'
  | 'wall'
  | 'property'
  | 'size'
  | 'height'
  | 'width'
  | 'state'
  | 'studio'
  | 'duration'
  | 'deadline';

export interface Requirement {
  kind: RequirementKind;
  label: string;
  value: string;
}

type Service = Partial<CommonServiceForSeller>;

/** Null stands for a question that wasn't asked or answered. */
const answer = (value: unknown) => (isPresent(value) ? String(value) : null);

function subCategory({ category_id, sub_category }: Job, { all_service_sub_categories }: Service) {
  const known = all_service_sub_categories?.find(({ id }) => id === sub_category);
  // An id that isn't in the list gives an empty text and keeps its row; only a job without a
  // sub-category gives null.
  const value = isPresent(sub_category) ? (known?.sub_category_name ?? '') : null;
  if (category_id === CategoryId.photography) return ['shoot', 'Shoot Type', value] as const;
  if (category_id === CategoryId.sculpture) return ['sculpting', 'Primary Sculpting Mediums', value] as const;
  return ['shoot', 'Sub Category', value] as const;
}

function shootTag({ photography_tag }: Job, { all_tags }: Service) {
  const known = all_tags?.find(({ tag_id }) => tag_id === photography_tag);
  // Same rule as for the sub-category: an unknown tag shows an empty value, no tag shows no row.
  return isPresent(photography_tag) ? (known?.tag_name ?? '') : null;
}

function sizes({ size_type, height, width, unit }: Job) {
  const name = sizeName(size_type);
  // A named size such as "A3" takes the place of height and width, even when the job has them.
  if (name) return [['size', 'Size', name] as const];
  // `lengthText` gives an empty text for 0 or nothing, which has to become null here or an empty
  // row would be shown.
  return [
    ['height', 'Height', lengthText(height, unit) || null] as const,
    ['width', 'Width', lengthText(width, unit) || null] as const,
  ];
}

function shooting({ category_id, photoshoot_location, duration }: Job) {
  // Other categories get neither row, even if the job carries a location or a duration.
  if (category_id !== CategoryId.photography) return [];
  const hours = answer(duration);
  // `hours &&` passes null on, so that no "null hour" is shown. 1 reads "1 hour" and 1.5 reads
  // "1.5 hours".
  return [
    ['studio', 'Photoshoot Location', answer(photoshoot_location)] as const,
    ['duration', 'Duration', hours && `${hours} hour${Number(hours) > 1 ? 's' : ''}`] as const,
  ];
}

/** What a job asks for, apart from its budget, in the order in which it is read. */
export function jobRequirements(job: Job, service: Service = {}): Requirement[] {
  // The order of this list is the order of the rows.
  const all: (readonly [RequirementKind, label: string, value: string | null])[] = [
    // Without a name of its own a project goes by that of its category.
    ['category', 'Category', answer(job.project_name && job.category_name)],
    subCategory(job, service),
    ['shipping', 'Shipping Capability', answer(job.shipping_capability)],
    ['material', 'Typical Sculpture Material', answer(job.medium?.replace(',', ', '))],
    ['shootTag', 'Shoot Sub Type', shootTag(job, service)],
    ['design', 'Design Process', answer(job.design_process_status)],
    ['wall', 'Where will the Mural go', answer(job.mural_on)],
    ['property', 'Type of Property', answer(job.property_type)],
    ...sizes(job),
    ['state', 'City', answer(job.state_name)],
    ...shooting(job),
    ['deadline', 'Deadline', returnDeadlineDateTypeText(job.deadline_date, job.deadline_type)],
  ];
  // Each value passes through `plainText` here, so the functions above needn't deal with "&amp;".
  return all.flatMap(([kind, label, value]) =>
    value === null ? [] : [{ kind, label, value: plainText(value) }],
  );
}
