import type { SellerDetails } from '@/core/records';
import { CategoryId } from '@/domain/categories';
import { hasPlace, sellerLocation, storedPlace } from '@/domain/place';
import { readPicture, storedPicture } from '@/widgets/form';

import { listIn, type Fields } from '../common';

export const LACKING = 'Please fill in all the mandatory fields';

export const answersOf = (seller: SellerDetails | undefined) => ({
  skills: listIn(seller?.service_id),
  place: storedPlace(seller?.full_location),
  deposit: seller?.deposit_in_percentage || ('' as const),
  description: seller?.description ?? null,
  profile_name: seller?.profile_name ?? null,
  insta_link: seller?.insta_link ?? null,
  facebook_link: seller?.facebook_link ?? null,
  profile: storedPicture(seller?.profile_image),
  cover: storedPicture(seller?.cover_image),
  idProof: storedPicture(seller?.id_proof_link),
});

export type Answers = ReturnType<typeof answersOf>;

export const checklistNames = {
  service_id: 'skills',
  state_id: 'place',
  deposit_in_percentage: 'deposit',
  profile_name: 'profile_name',
  description: 'description',
  profile_image: 'profile',
  cover_image: 'cover',
  id_proof_link: 'idProof',
} as const;

/** Clients can see the profile. */
export const isLive = (seller: SellerDetails | undefined) => Boolean(seller?.is_visible);

/** What they have seen is for the support to change. What is still empty can be filled. */
export const isLocked = (seller: SellerDetails | undefined, name: 'description' | 'id_proof_link') =>
  isLive(seller) && Boolean(seller?.[name]);

/** What can't be left empty here. A text that the server has never had can wait; one that was emptied can't. */
export function mandatoryIn(answers: Answers, seller: SellerDetails | undefined) {
  const names: (keyof Answers)[] = ['skills', 'deposit', 'profile_name', 'cover'];
  if (!isLive(seller)) names.push('description', 'idProof');
  return names.filter((name) => answers[name] !== null);
}

export const isMural = (skill: string) => Number(skill) === CategoryId.mural;

/** The skills in the form in which the server compares them: a new one is sorted in by its digits. */
export const withSkills = (before: string[], next: string[]) =>
  next.length > before.length ? [...next].sort() : next;

/** The server is told of these where they have changed. */
export const fieldsOf = ({ skills, place, ...answers }: Partial<Answers>): Fields => ({
  ...(place && hasPlace(place) && { full_location: place.text }),
  description: answers.description,
  profile_name: answers.profile_name,
  facebook_link: answers.facebook_link,
  insta_link: answers.insta_link,
  service_id: skills?.join(','),
});

/** The chosen pictures as they lie on the device. */
export const picturesIn = ({ profile, cover, idProof }: Answers): Partial<SellerDetails> => ({
  ...(profile?.file && { profile_image: profile.uri }),
  ...(cover?.file && { cover_image: cover.uri }),
  ...(idProof?.file && { id_proof_link: idProof.uri }),
});

/** What was chosen on this visit goes with every save. */
export const chosenIn = async ({ place: { place }, profile, cover, idProof }: Answers): Promise<Fields> => ({
  profile_image: await readPicture(profile),
  cover_image: await readPicture(cover),
  id_proof_link: await readPicture(idProof),
  location: place && sellerLocation(place),
});
