/*
 * Answers the calls about the signed-in seller's account, mostly by changing seller.record in
 * place, so later reads see the change at once. Answers are wrapped by ok or no, while a Refusal
 * is thrown to end a call with another status.
 */
import { stamp } from '../clock';
import { serviceData } from '../data/serviceData';

import { no, ok, Refusal, type Handlers } from './call';
import { keep } from './uploads';

/** There is no mailbox here, so every e-mail holds the same code. */
const EMAILED_CODE = '123456';

export const accountOperations: Handlers = {
  getSellerDetails: ({ seller }) => ok([seller.record]),
  getCommonServiceSeller: ({ data, seller }) => ok(serviceData(data, seller)),
  getLowHighRangeValue: () => ({ low: 2000, high: 10000 }),
  saveDeviceId: () => ok(),
  updateSellerDetails: ({ data, seller, body, params, now }) => {
    // Parameters are texts, so the id is compared as text.
    if (params[0] !== String(seller.record.seller_id)) throw new Refusal(404, 'No such seller');
    // Logged before the record is overwritten, as the old value is needed to tell a real change
    // from a repeated one. New entries go to the front.
    if ('is_profile_active' in body && body.is_profile_active !== seller.record.is_profile_active) {
      data.logs.unshift({
        id: data.nextId(),
        seller_id: seller.record.seller_id,
        action: body.is_profile_active ? 'profile visible' : 'profile hidden',
        created_date: stamp(now),
      });
    }
    // The seller's id is put last, so a body that holds another one can't change it.
    Object.assign(seller.record, body, { seller_id: seller.record.seller_id });
    // Clients don't find who is on vacation, who sees no jobs either.
    if ('is_profile_active' in body) {
      seller.record.search_page_visible = body.is_profile_active;
      seller.record.find_jobs_visible = body.is_profile_active;
    }
    return ok([seller.record]);
  },
  updateQuiz: ({ seller, body, now }) => {
    seller.record.quiz = body.quiz;
    // Only "passed" opens the account; any other result is just noted.
    if (body.quiz === 'passed') {
      Object.assign(seller.record, { is_visible: 1, is_stripe_visible: 1, activate_date: stamp(now) });
    }
    return ok();
  },
  updateAccountTerms: ({ seller }) => {
    seller.record.is_accepted_terms = 1;
    return ok();
  },
  updateNewPlatformTerms: ({ data, origin, seller, body, now }) => {
    // Cuts the "data:image/png;base64," kind of prefix, since only what follows the comma is to be
    // decoded.
    const signature = String(body.signBase64ImageURL).replace(/^data:[^,]*,/, '');
    Object.assign(seller.record, {
      new_platform_agreement: 1,
      new_platform_agreement_date: stamp(now),
      new_platform_agreement_signature: keep(data, origin, 'signature.png', Buffer.from(signature, 'base64')),
    });
    return ok();
  },
  verifyEmail: ({ seller, body }) => {
    // Type "1" is answered before any code is compared and leaves the record as it is.
    if (body.type === '1') return ok();
    if (String(body.otp) !== EMAILED_CODE) return no('This code is not valid');
    seller.record.email_verified = 1;
    // The new address is taken over only once the code has matched.
    if (body.type === '3') seller.record.email = body.email;
    return ok();
  },
  updateProgressMeter: ({ seller, body }) => {
    // Stored as a number even if it comes as text.
    seller.record.progress_meter = Number(body.progress_meter);
    return ok();
  },
  sellerProfileReviewRequest: () => ok(),
};
