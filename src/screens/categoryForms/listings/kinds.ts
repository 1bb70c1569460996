import { returnFormattedAmount } from '@/core/helpers';
import type { Amount, SellerDetails, SellerPricing } from '@/core/records';
import { CategoryId } from '@/domain/categories';

type Name = keyof Pick<
  SellerPricing,
  | 'title'
  | 'sub_category_id'
  | 'tagline'
  | 'description'
  | 'attendees_will_get'
  | 'attendees_should_bring'
  | 'price'
>;

/** What is written of a listing. */
export type ListingAnswers = { [Field in Name]?: Amount };

interface ListingField {
  name: Name;
  label: string;
  mandatory?: boolean;
  /** A line of text unless this says otherwise. */
  look?: 'area' | 'speciality' | 'amount';
}

/** What is special about a category whose artists sell by listings. */
export interface Kind {
  category: number;
  heading: string;
  experience: keyof Pick<SellerDetails, 'body_artists_experience' | 'workshop_experience'>;
  experienceLabel: string;
  /** Each listing belongs to one of the seller's specialities, and shows only while that is ticked. */
  hasSpecialities: boolean;
  fields: ListingField[];
  shownPrice: (price: Amount) => string;
  none: { title: string; text: string };
  lacking: string;
  added: string;
  updated: string;
  deleted: string;
  deleteQuestion: string;
}

export const bodyArt: Kind = {
  category: CategoryId.bodyArt,
  heading: 'Body Artist',
  experience: 'body_artists_experience',
  experienceLabel: 'How many years have you been working as a body painter/artist?',
  hasSpecialities: true,
  fields: [
    { name: 'title', label: 'Title', mandatory: true },
    { name: 'sub_category_id', label: 'Sub Category', mandatory: true, look: 'speciality' },
    { name: 'tagline', label: 'Tagline', mandatory: true },
    { name: 'description', label: 'Description', look: 'area' },
    { name: 'price', label: 'Price', look: 'amount' },
  ],
  shownPrice: String,
  none: { title: 'No Pricing Found', text: 'Please click the button below to add a listing.' },
  lacking: 'Title, Tagline & Sub Category Are Mandatory',
  added: 'Body Artist details added Successfully',
  updated: 'Body Artist details Updated Successfully',
  deleted: 'Body Artist details deleted Successfully',
  deleteQuestion: 'Are you sure you want to delete this Body Artist Listing?',
};

export const workshop: Kind = {
  category: CategoryId.workshop,
  heading: 'Workshop',
  experience: 'workshop_experience',
  experienceLabel: 'How many years have you been hosting workshops?',
  hasSpecialities: false,
  fields: [
    { name: 'title', label: 'Title', mandatory: true },
    { name: 'tagline', label: 'Tagline', mandatory: true },
    { name: 'description', label: 'Description', look: 'area' },
    { name: 'attendees_will_get', label: 'Attendees Will Get', look: 'area' },
    { name: 'attendees_should_bring', label: 'Attendees Should Bring', look: 'area' },
    { name: 'price', label: 'Price', look: 'amount' },
  ],
  shownPrice: (price) => returnFormattedAmount(price) ?? '',
  none: { title: 'No Workshops Found', text: 'Please click the button below to add a workshop listing.' },
  lacking: 'Title & Tagline Are Mandatory',
  added: 'Workshop added Successfully',
  updated: 'Workshop Updated Successfully',
  deleted: 'Workshop deleted Successfully',
  deleteQuestion: 'Are you sure you want to delete this Workshop?',
};
