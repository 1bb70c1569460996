/*
 * Holds the form answers of three sample sellers as plain constants. The way a list is written
 * differs from field to field. The muralist's are JSON text, some a bare array and some an object
 * that wraps the array under a key, while the other two join theirs with commas. The last set
 * mixes the fields of several categories in one record, told apart by their prefix. Numbers and
 * yes-or-no answers as 1 or 0 stay numbers, except where they sit inside JSON text as strings.
 */
import type { FormAnswers, SellerDetails } from '../../src/core/records';

/** What the muralist told about their work. Lists go in the record as their JSON text. */
export const muralistAnswers: FormAnswers = {
  description:
    'Large walls are my favourite place to work. I have painted schools, cafés and laneways since 2014, mostly plants, birds and the people of the street.',
  open_to_projects: JSON.stringify(['Workshops', 'Live painting events']),
  typical_charge_for_mural_project: '$500 - $1,000',
  painting_surfaces: JSON.stringify(['Rendered walls', 'Uneven surfaces', 'Wooden panels']),
  existing_digital_design_work: 'Yes, I can replicate designs if it suits my style',
  sell: JSON.stringify(['Canvases']),
  mural_paint_tools: JSON.stringify({ tools: ['Brush', 'Aerosol', 'Roller on a stick'] }),
  favourite_jobs: 'Walls that a whole street will see.',
  job_not_excite: 'Logos.',
  qualifications_positions: 'Bachelor of Fine Art, Melbourne',
  awards_grants: 'Laneway grant 2019',
  exhibitions: 'Small Walls, 2021',
  work_with_brands: '',
  certifications: JSON.stringify({
    certifications: ['Working with children check', 'Elevating Work Platform licence'],
    certificate_height: '11',
  }),
};

/**
 * The equipment is one string with a bare comma between its entries, so 'Macro Lenses,Lighting
 * Equipment' means two of them. An entry must not contain a comma itself, and a space after the
 * comma would become part of the next name.
 */
export const photographerAnswers: FormAnswers = {
  description: 'Weddings, portraits and small brands, in natural light wherever it can be had.',
  photography_experience: 8,
  photography_paid_before: 1,
  photography_studio_set_up: 1,
  photography_processing_skills: 'Advanced',
  photography_equipements: 'Macro Lenses,Lighting Equipment',
};

/** Specialities and tags of all categories share one list each. */
export const allrounderAnswers: FormAnswers & Pick<SellerDetails, 'sub_category_id' | 'tag_id'> = {
  description: 'Ask me for anything that can be painted, cut, drawn, filmed or worn.',
  sub_category_id: '26,27,55,56,60,65,71,101',
  tag_id: '1,4,203',
  sculpture_experience: 4,
  sculpture_shipping: 'Yes',
  sculpture_material: 'Bronze,Wood',
  sculpture_size: 'Small',
  photography_experience: 6,
  photography_paid_before: 1,
  photography_studio_set_up: 0,
  photography_processing_skills: 'Basic',
  photography_equipements: 'Drones',
  makeup_artists_brand_kit: 'Whatever lasts through a summer wedding.',
  makeup_artists_experience: 9,
  makeup_artists_far_free_travel: 15,
  makeup_artists_max_travel_distance: 60,
  makeup_artists_offer_travel: 'both',
  makeup_artists_studio_addess: 'Fitzroy VIC, Australia',
  body_artists_experience: 5,
  videographer_experience: 3,
  tatoo_artists_experience: 7,
  workshop_experience: 2,
};
