import { MixPanelTrack } from '@/core/analytics';
import type { Form } from '@/core/hooks';
import { actions, getSeller } from '@/core/store';
import { findContactDetails, profileRules } from '@/domain/contactFilter';
import { isRejected } from '@/domain/isRejected';

import { changedFields, saveAnswers, saveProfile, type Fields, type Outcome } from '../common';

import { chosenIn, fieldsOf, picturesIn, type Answers } from './rules';

const notice = 'Personal Info Updated Successfully';

/** The links and addresses that a new description may not hold. */
function contactDetailsIn({ description }: Fields) {
  const seller = getSeller();
  if (!seller || !description || isRejected(seller)) return [];
  const { links } = findContactDetails(description, seller, profileRules);
  if (links.length) MixPanelTrack.sensitiveInformationProfile(seller.seller_id, seller.email, description);
  return links;
}

function trackNewCity({ full_location }: Fields) {
  const seller = getSeller();
  // The same place may have been picked again.
  if (!seller || full_location === undefined || full_location === seller.full_location) return;
  const { seller_id, full_location: before, subscription_role, subscribed } = seller;
  MixPanelTrack.cityChangeTrack(seller_id, full_location, before, subscription_role ?? '', subscribed ?? '');
}

/** `refuse` is told what must go from the description before anything but the deposit is saved. */
export async function saveBasicInfo(form: Form<Answers>, refuse: (found: string[]) => void) {
  const { answers } = form;
  const { deposit, ...details } = answers;
  const fields = changedFields(form, fieldsOf);

  async function saveDetails(): Promise<Outcome> {
    trackNewCity(fields);
    const found = contactDetailsIn(fields);
    if (found.length) {
      refuse(found);
      return { failed: 'refused' };
    }
    const outcome = await saveAnswers({
      type: 'seller_details',
      fields: { ...(await chosenIn(answers)), ...fields },
      meanwhile: picturesIn(answers),
      notice,
    });
    // Also where the deposit was refused: no picture need be picked again.
    if (!outcome.failed) form.markSaved(details);
    return outcome;
  }

  const isSaved = await saveProfile(
    form,
    () =>
      saveAnswers({
        type: 'seller_info',
        fields: changedFields(form, (answers) => ({
          deposit_in_percentage: answers.deposit === '' ? null : answers.deposit,
        })),
        notice,
      }),
    saveDetails,
  );
  // Which jobs are open to a seller depends on their skills and their city.
  if (isSaved) actions.reloadJobList(true);
}
