import type { LinkvaleLink, ReferredArtist } from '../../src/core/records';
import type { Ago } from '../clock';

/** Public link pages and referred artists. */
export const toolTables = (ago: Ago) => ({
  links: [
    {
      id: 701,
      seller_id: 101,
      type: 'account',
      sequence_id: 0,
      slug: 'mara',
      profile_name: 'Mara Lindqvist',
      bio: 'Murals and drawings',
      profile_image: '',
      custom_style: null,
      instagram: 'mara.paints',
    },
    {
      id: 702,
      seller_id: 101,
      type: 'heading',
      sequence_id: 1,
      title: 'My walls',
      is_visible: 1,
      slug: 'mara',
    },
    {
      id: 703,
      seller_id: 101,
      type: 'link',
      sequence_id: 2,
      title: 'Bakery at Dawn',
      link: 'example.com/bakery',
      is_visible: 1,
      slug: 'mara',
    },
  ] as (LinkvaleLink & { seller_id: number })[],
  referrals: [
    {
      id: 751,
      referrer_id: 101,
      referral_first_name: 'Jonas',
      referral_email: 'jonas@mail.test',
      created_at: ago(60),
      referral_signup_date: ago(50),
      referral_is_visible: 1,
      referral_activate_date: ago(45),
    },
    {
      id: 752,
      referrer_id: 101,
      referral_first_name: 'Aroha',
      referral_email: 'aroha@mail.test',
      created_at: ago(12),
      referral_signup_date: null,
      referral_is_visible: 0,
      referral_activate_date: null,
    },
  ] as (ReferredArtist & { id: number; referrer_id: number })[],
});
