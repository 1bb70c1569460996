import type { BankAccount, OrderEvent, SellerPricing } from '../../src/core/records';
import { DAY, HOUR, stamp } from '../clock';

import { client } from './clients';

type Owned<Row> = Row & { id: number; seller_id: number };

interface Review {
  id: number;
  seller_id: number;
  order_id: number | null;
  ratings: number;
  [field: string]: unknown;
}

interface Sale {
  id: number;
  seller_id: number;
  order_id: number | null;
  status: string;
  [field: string]: unknown;
}

interface Notification {
  id: number;
  seller_id: number;
  type: string;
  content: string;
  is_read: 0 | 1;
  [field: string]: unknown;
}

/** A seller's own report about a finished order. */
interface Experience {
  id: number;
  order_id: number;
  uploaded_img: string;
  [field: string]: unknown;
}

function reviews(ago: (days: number) => string): Review[] {
  const review = (
    id: number,
    order_id: number | null,
    name: string,
    ratings: number,
    feedback: string,
    days: number,
  ): Review => {
    const { user_id, first_name, last_name, email } = client(name);
    return {
      id,
      seller_id: 101,
      seller_first_name: 'Mara',
      order_id,
      user_id: order_id ? user_id : null,
      email,
      first_name: order_id ? first_name : null,
      last_name: order_id ? last_name : null,
      first_name_nonuser: order_id ? null : first_name,
      last_name_nonuser: order_id ? null : last_name,
      ratings,
      communication_rating: ratings,
      completion_rating: Math.max(1, ratings - 1),
      quality_rating: 5,
      feedback,
      uploaded_img: '',
      review_image: '',
      type: order_id ? 'client' : 'public',
      created_date: ago(days),
      project_type: 'Mural / Graffiti',
      category_name: 'Mural / Graffiti',
      job_city: null,
      city: 'Melbourne',
      job_country: null,
      country: 'Australia',
    };
  };
  return [
    review(401, 3102, 'Ingrid', 4, 'The steps are the most photographed place of our library.', 1800),
    review(402, null, 'Tom', 5, 'Patient with forty children and a lot of paint.', 400),
    review(403, 5008, 'Kofi', 5, 'Two boxers, zero fuss. Everybody asks who painted them.', 100),
  ];
}

function sales(ago: (days: number) => string, file: (name: string) => string): Sale[] {
  const { user_id, first_name, last_name, mobile } = client('Hannah');
  const sale: Sale = {
    id: 301,
    seller_id: 101,
    order_id: 5017,
    user_id,
    first_name,
    last_name,
    art_id: 2009,
    art_name: 'Morning over Fitzroy',
    image_title: 'Morning over Fitzroy',
    image_description: 'Acrylic on canvas.',
    image_link: file('art/Morning over Fitzroy.png'),
    collection: 'Landscape',
    medium: 'Acrylic',
    width: 90,
    height: 60,
    unit: 'cm',
    amount: 1400,
    currency: 'AUD',
    currency_sign: '$',
    status: 'Shipped',
    created_at: ago(8),
    dispatch_date: ago(6),
    shipped_date: ago(5),
    order_accept_date: ago(8),
    order_reject_date: null,
    shipping_carrier: 'FedEx',
    tracking_id: '794600000017',
    tracking_url: 'https://tracking.test/794600000017',
    notes: 'Packed flat, please open on a table.',
    attachments: file('documents/Shipping label.pdf'),
    shipping_address: JSON.stringify({
      address: '9 River Street',
      apartment: '',
      city: 'Melbourne',
      area: 'Victoria',
      pincode: '3121',
      country: 'Australia',
    }),
    message: 'The bell is broken, please knock.',
    receiver_mobile: mobile,
  };
  return [
    sale,
    {
      ...sale,
      id: 302,
      order_id: null,
      art_id: 2010,
      art_name: 'River, Evening',
      image_title: 'River, Evening',
      image_link: file('art/River, Evening.png'),
      status: 'Order Confirmed',
      created_at: ago(1),
      dispatch_date: null,
      shipped_date: null,
      shipping_carrier: null,
      tracking_id: null,
      tracking_url: null,
      notes: null,
      attachments: null,
    },
  ];
}

function notifications(ago: (days: number) => string): Notification[] {
  const kinds: [type: string, content: string, order: number | null, name?: string][] = [
    ['order_message', 'Hannah sent you a message.', 5001, 'Hannah'],
    ['payment_hold', 'Priya has paid. The money is held in Quellary Pay.', 5005, 'Priya'],
    ['quite_otp_notification', 'Order #5011 is marked as Quiet Off-Platform.', 5011, 'Wanjiru'],
    ['order_review', 'Kofi left you a review.', 5008, 'Kofi'],
    ['badge', 'You have earned the Top Rated badge.', null],
    ['job_reminder', 'New jobs in your area are waiting for you.', null],
    ['buy_art', 'Your artwork River, Evening was sold.', null],
    ['global', 'How to write an offer that clients accept.', null],
    ['order_tip', 'Priya gave you a tip.', 5005, 'Priya'],
  ];
  return Array.from({ length: 33 }, (_, index) => {
    const [type, content, order_id, name] = kinds[index % kinds.length];
    const person = name ? client(name) : null;
    return {
      id: 501 + index,
      seller_id: 101,
      type,
      content,
      is_read: index < 3 ? 0 : 1,
      order_id,
      user_id: person?.user_id ?? null,
      first_name: person?.first_name ?? null,
      last_name: person?.last_name ?? null,
      created_at: ago(0.1 + index * 0.9),
      redirect_link: type === 'global' ? '/services/help/writing-offers' : '',
      quite_otp: type === 'quite_otp_notification' ? 1 : 0,
      quite_otp_automation_date: null,
    };
  });
}

const minimum = (
  id: number,
  seller_id: number,
  category_id: number,
  price: number,
): Owned<SellerPricing> => ({
  id,
  seller_id,
  category_id,
  sub_category_id: null,
  title: null,
  price,
  status: 'active',
  is_deleted: 0,
});

/** What belongs to a seller's business beside orders, jobs and pictures. */
export function business(now: Date, file: (name: string) => string) {
  const ago = (days: number) => stamp(now.getTime() - days * DAY);
  const meeting = now.getTime() + 3 * DAY;
  return {
    reviews: reviews(ago),
    experiences: [
      {
        id: 451,
        order_id: 5009,
        uploaded_img: [file('art/Underpass.png'), file('art/Underpass at night.png')].join(','),
      },
    ] as Experience[],
    sales: sales(ago, file),
    notifications: notifications(ago),
    pricing: [
      minimum(601, 101, 1, 500),
      minimum(602, 101, 32, 200),
      minimum(603, 102, 47, 350),
      minimum(604, 106, 1, 400),
    ],
    banks: [
      {
        id: 651,
        seller_id: 101,
        account_holder_name: 'Mara Lindqvist',
        account_number: '12345678',
        bank_name: 'Sandbox Bank',
        bank_code: '063000',
      },
    ] as Owned<BankAccount>[],
    events: [
      {
        id: 671,
        order_id: 5003,
        seller_id: 101,
        title: 'Meeting with Lucía B',
        description: 'Look at the wall together.',
        start_date: stamp(meeting).slice(0, 16),
        end_date: stamp(meeting + HOUR).slice(0, 16),
        location: '12 River Street, Melbourne',
        meeting_link: null,
        event_link: file('samples/site visit.ics'),
        created_by: 'seller',
      },
    ] as Owned<OrderEvent>[],
    logs: [
      { id: 691, seller_id: 101, action: 'profile visible', created_date: ago(90) },
      { id: 692, seller_id: 101, action: 'profile hidden', created_date: ago(110) },
    ],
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
    ] as LinkRow[],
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
    ] as Referral[],
  };
}

interface LinkRow {
  id: number;
  seller_id: number;
  type: 'account' | 'link' | 'heading';
  sequence_id: number;
  slug?: string | null;
  title?: string;
  [field: string]: unknown;
}

interface Referral {
  id: number;
  referrer_id: number;
  [field: string]: unknown;
}
