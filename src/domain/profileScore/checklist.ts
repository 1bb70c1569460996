/*
 * Ties each name of something a profile lacks to its wording and to the screen that asks for it.
 * The table is grouped by screen, so that a link and its category are written once, and is
 * flattened into rows when the module loads. `rowsFor` then looks names up in those rows. A name
 * should stand under one screen only, because the lookup stops at the first match and a second
 * entry would never be found that way.
 */
import type { RouteName } from '@/core/navigation';

/** The screens that ask for what a profile needs, with what each of them asks. */
const screens = [
  {
    link: 'BasicInfo',
    fields: {
      service_id: 'What are your skills?',
      country_id: 'Where do you live?',
      state_id: 'How far will you travel to create cool art?',
      local_city_id: 'What city do you call home?',
      deposit_in_percentage: 'What percentage of a deposit do you require to book a job?',
      profile_name: 'Profile Name',
      description: 'Tell us everything about you!',
      profile_image: 'Profile Photo',
      cover_image: 'Cover Photo',
      id_proof_link: 'ID Proof',
    },
  },
  {
    link: 'MuralInfo',
    categoryId: 1,
    fields: {
      open_to_projects: 'Which projects are you open to?',
      price_per_sqrm: 'What is your average price per square metre?',
      typical_charge_for_mural_project: 'What is the average price for your design process?',
      mural_budget: 'What is the minimum amount you would accept a project in Mural?',
      mural_paint_tools: 'What do you use to paint?',
      existing_digital_design_work:
        'Are you open to painting for customers that already have a final digital design that they want to be turned into artwork?',
    },
  },
  {
    link: 'Portfolio',
    fields: {
      art_work_photography: 'One or More Sub Categories have less than 4 images',
      art_work: 'Artworks in Portfolio',
      art_work_4: 'Upload 4 examples of your artwork',
      art_work_3: 'Upload 3 examples of your artwork',
      art_work_2: 'Upload 2 examples of your artwork',
      art_work_1: 'Upload 1 example of your artwork',
    },
  },
  {
    link: 'AccountDetails',
    fields: {
      first_name: 'First Name',
      last_name: 'Last Name',
      mobile: 'Mobile',
      email: 'Email',
      address: 'Address',
      area: 'Area',
      city: 'City',
      country: 'Country',
      pincode: 'Pincode',
      full_address: 'Where are you located?',
      account_number: 'Bank Account number',
      bank_code: 'Bank Code',
      account_holder_name: 'Bank Account holder name',
    },
  },
  {
    link: 'AcceptTerms',
    fields: {
      accept_terms: 'Accept terms',
    },
  },
  {
    link: 'PhotographyInfo',
    categoryId: 47,
    fields: {
      photography_budget: 'What is the minimum amount you would accept a project in Photography?',
      photography_experience: 'Photographer Experience',
      photography_paid_before: 'Done Paid Photography Before?',
      photography_sub_category: 'Photography Specialty',
      tag_id: 'Photography Preferred Specialty',
      photography_processing_skills: 'Post-Processing Skills',
      photography_studio_set_up: 'Studio Set Up',
    },
  },
  {
    link: 'MakeUpInfo',
    categoryId: 48,
    fields: {
      makeup_artist_sub_category: 'Make Up Artist Specialty',
      makeup_budget: 'What is the minimum amount you would accept a project in Make Up?',
    },
  },
  {
    link: 'BodyArtistInfo',
    categoryId: 49,
    fields: {
      body_artist_sub_category: 'Body Artist Specialty',
      body_artist_budget: 'What is the minimum amount you would accept a project in Body Artist?',
    },
  },
  {
    link: 'VideographerInfo',
    categoryId: 50,
    fields: {
      videography_budget: 'What is the minimum amount you would accept a project in Videography?',
      videographer_sub_category: 'Videographer Specialty',
    },
  },
  {
    link: 'WorkShop',
    categoryId: 41,
    fields: {
      workshop_list: 'WorkShop Pricing',
      workshop_budget: 'What is the minimum amount you would accept a project in WorkShop?',
    },
  },
  {
    link: 'TattooArtistInfo',
    categoryId: 44,
    fields: {
      tattoo_budget: 'What is the minimum amount you would accept a project in Tattoo?',
      tattoo_sub_category: 'Tattoo Artist Sub Category',
    },
  },
  {
    link: 'IllustratorInfo',
    fields: {
      illustrator_budget: 'What is the minimum amount you would accept a project for Illustrator?',
    },
  },
  {
    link: 'SculptureInfo',
    categoryId: 35,
    fields: {
      sculpture_budget: 'What is the minimum amount you would accept a project for Sculpture?',
      sculpture_sub_category: 'Sculpture Specialty',
      sculpture_material: 'Sculpture Materials Used',
      sculpture_shipping: 'Sculpture Shipping',
    },
  },
  {
    link: 'SignwritingInfo',
    fields: {
      signwriting_budget: 'What is the minimum amount you would accept a project for Signwriting?',
    },
  },
  {
    link: 'CanvasInfo',
    fields: {
      canvas_budget: 'What is the minimum amount you would accept a project for Canvas?',
    },
  },
  {
    link: 'MosaicInfo',
    fields: {
      mosaic_budget: 'What is the minimum amount you would accept a project for Mosaic?',
    },
  },
  {
    link: 'ChalkInfo',
    fields: {
      chalk_budget: 'What is the minimum amount you would accept a project for Chalk?',
    },
  },
  {
    link: 'NftInfo',
    fields: {
      nft_budget: 'What is the minimum amount you would accept a project for NFT?',
    },
  },
  {
    link: 'CaligraphersInfo',
    fields: {
      caligraphers_budget: 'What is the minimum amount you would accept a project for Caligraphers?',
    },
  },
  {
    link: 'PortraitInfo',
    fields: {
      portrait_budget: 'What is the minimum amount you would accept a project for Portrait?',
    },
  },
  {
    link: 'SketchInfo',
    fields: {
      sketch_budget: 'What is the minimum amount you would accept a project for Sketch?',
    },
  },
  {
    link: 'JewelleryInfo',
    fields: {
      jewellery_budget: 'What is the minimum amount you would accept a project for Jewellery?',
    },
  },
] satisfies { link: RouteName; categoryId?: number; fields: Record<string, string> }[];

/**
 * One field of one screen, with what the screen's fields share repeated in it. The name
 * "mural_budget" becomes a row with the link "MuralInfo", the category 1 and its question as the
 * label.
 */
export interface ChecklistRow {
  /** As the score names it. */
  value: string;
  /**
   * Plays no part in the lookup, which compares `value` alone, so the wording can change without
   * affecting which rows are found.
   */
  label: string;
  /**
   * Not unique: the ten fields of "BasicInfo" make ten rows with this same link. Two missing names
   * from one screen therefore give two rows, and nothing here merges them.
   */
  link: RouteName;
  /**
   * Absent where the screen's entry has none, as with "BasicInfo" or "NftInfo", so whoever reads
   * it has to expect undefined.
   */
  categoryId?: number;
}

/**
 * Taking `fields` out leaves `screen` with the link and, if there is one, the category, which are
 * copied into each row. Rows keep the table's order, but `rowsFor` follows its argument instead:
 * "nft_budget" before "service_id" gives the "NftInfo" row first, then the "BasicInfo" one. A name
 * that isn't in the table becomes an empty array, which flattens to nothing, so it drops out
 * without an error. A name given twice gives its row twice, and both are the same object as in
 * this list, so changing a returned row would change it for everyone.
 */
export const ProfileFieldChecklist: ChecklistRow[] = screens.flatMap(({ fields, ...screen }) =>
  Object.entries(fields).map(([value, label]) => ({ ...screen, value, label })),
);

/** In the order in which the score names them. */
export const rowsFor = (missing: string[]) =>
  missing.flatMap((name) => ProfileFieldChecklist.find(({ value }) => value === name) ?? []);
