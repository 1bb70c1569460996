import { MixPanelTrack } from '@/core/analytics';
import { actions, getSeller } from '@/core/store';
import { findContactDetails, profileRules } from '@/domain/contactFilter';
import { isRejected } from '@/domain/isRejected';

import { changedFields, saveAnswers, saveProfile, type Outcome } from '../common';

import { chosenIn, fieldsOf, type Answers } from './rules';

const notice = 'Personal Info Updated Successfully';

/** The links and addresses that a new description may not hold. */
function contactDetailsIn({ description }: Answers) {
  const seller = getSeller();
  if (!seller || !description || isRejected(seller)) return [];
  if (!('description' in changedFields({ description }, seller))) return [];
  const { links } = findContactDetails(description, seller, profileRules);
  if (links.length) MixPanelTrack.sensitiveInformationProfile(seller.seller_id, seller.email, description);
  return links;
}

function trackNewCity({ full_location }: ReturnType<typeof fieldsOf>) {
  const seller = getSeller();
  if (full_location === undefined || !('full_location' in changedFields({ full_location }, seller))) return;
  const { seller_id, full_location: before, subscription_role, subscribed } = seller!;
  MixPanelTrack.cityChangeTrack(seller_id, full_location, before, subscription_role ?? '', subscribed ?? '');
}

/** `refuse` is told what must go from the description before anything but the deposit is saved. */
export async function saveBasicInfo(answers: Answers, refuse: (found: string[]) => void) {
  async function saveDetails(): Promise<Outcome> {
    const fields = fieldsOf(answers);
    trackNewCity(fields);
    const found = contactDetailsIn(answers);
    if (found.length) {
      refuse(found);
      return { failed: 'refused' };
    }
    return saveAnswers({ type: 'seller_details', fields, always: await chosenIn(answers), notice });
  }

  const isSaved = await saveProfile(
    () => saveAnswers({ type: 'seller_info', fields: { deposit_in_percentage: answers.deposit }, notice }),
    saveDetails,
  );
  // Which jobs are open to a seller depends on their skills and their city.
  if (isSaved) actions.reloadJobList(true);
}
