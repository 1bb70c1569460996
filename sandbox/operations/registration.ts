/*
 * Lets a visitor see the categories and open a seller account. createSeller declines an email
 * already in use, builds the account from defaults, place and form fields, and then stores it
 * together with any first prices under one new seller_id.
 */
import { stamp } from '../clock';
import { account, accountByEmail, justRegistered } from '../data/accounts';
import { categories } from '../data/categories';

import { no, ok, type Handlers } from './call';
import { placeOf } from './place';
import { keep } from './uploads';

/** What a visitor may do before there is an account. */
export const registrationOperations: Handlers = {
  getAllServiceCategoriesFromBuyer: () => ok(categories),
  createSeller: ({ data, origin, body, now }) => {
    // The trimmed, lower-case form is both looked up and stored, so capitals or stray spaces make
    // no second account.
    const email = String(body.email).trim().toLowerCase();
    if (accountByEmail(data, email)) return no('There is already an account with this email address');
    // One more than the highest id in use. This needs at least one account in data, as the maximum
    // of nothing is -Infinity.
    const seller_id = Math.max(...data.accounts.map(({ record }) => record.seller_id)) + 1;
    // Later entries win, so the place and the form replace the defaults. The service ids are
    // compared as whole items: "1,4" makes a mural artist, "11,4" does not.
    const seller = account({
      ...justRegistered,
      // It comes with the team's approval.
      quiz: '',
      ...placeOf(body.location),
      seller_id,
      first_name: body.FirstName,
      last_name: body.LastName,
      email,
      mobile: body.phone,
      profile_name: `${body.FirstName} ${body.LastName}`,
      profile_image: keep(data, origin, 'profile.jpg', Buffer.from(body.profile_image, 'base64')),
      full_location: body.full_location,
      deposit_in_percentage: body.deposit,
      service_id: String(body.service_id),
      artist_type: String(body.service_id).split(',').includes('1') ? 'mural' : 'non_mural',
      created_date: stamp(now),
      progress_meter: 0,
    });
    seller.password = body.password;
    data.accounts.push(seller);
    for (const { category_id, price } of body.pricing ?? []) {
      data.pricing.push({
        id: data.nextId(),
        seller_id,
        category_id: Number(category_id),
        title: null,
        price,
      });
    }
    return ok();
  },
};
