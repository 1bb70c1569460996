import { packages } from '../data/packages';

import { no, ok, type Call, type Handlers } from './call';
import { ordersBehind } from './offPlatform';
import { ordersOf, ownOrder } from './orders';

function levels(call: Call) {
  const { data, seller } = call;
  const isClear = (type: string) => !ordersBehind(call, type).length;
  const orders = ordersOf(data, seller);
  const completed = orders.filter(({ order_status }) => order_status === 6 || order_status === 7).length;
  const redFlags = ordersBehind(call, 'red_flag_orders').length;
  const earned = data.payments
    .filter(({ seller_id, is_approved }) => seller_id === seller.record.seller_id && is_approved !== 0)
    .reduce((total, { amount }) => total + amount, 0);
  const shared = {
    completed_orders_count: completed,
    no_incompleted_jobs_check: isClear('incompleted_orders'),
    otp_complete_rate_check: isClear('otp_orders'),
    red_flag_orders_count: redFlags,
    red_flag_orders_check: redFlags === 0,
    actively_reply_check: isClear('blue_flag_orders'),
    platform_earning_check: earned > 3000,
  };
  const ratings = data.reviews.filter(({ seller_id }) => seller_id === seller.record.seller_id);
  const rating = ratings.length
    ? ratings.reduce((total, { ratings: stars }) => total + stars, 0) / ratings.length
    : null;
  return {
    top_artist_tracking: {
      ...shared,
      bad_reviews_count: rating,
      bad_reviews_count_check: rating !== null && rating >= 4,
      completed_orders_check: completed >= 5,
      recent_job_done_count: orders.filter(({ order_status }) => order_status === 4).length,
      recent_job_done_check: orders.some(({ order_status }) => order_status === 4),
      response_rate: Number.parseInt(seller.record.response_rate ?? '0', 10),
      response_rate_check: true,
    },
    pro_level_tracking: {
      ...shared,
      bad_reviews_count: rating,
      bad_reviews_count_check: rating !== null && rating >= 3,
      completed_orders_check: completed >= 3,
    },
  };
}

export const membershipOperations: Handlers = {
  getSubscriptionPackagesV3: () => ok(packages),
  purchaseSubscriptionV2: ({ seller, body }) => {
    const chosen = packages.find(({ id }) => id === Number(body.package_id));
    if (!chosen) return no('There is no such membership');
    Object.assign(seller.record, {
      subscription_role: Number(body.subscription_role_id),
      subscription_role_name: `${chosen.package_name} membership`,
      subscribed: 'active',
    });
    return ok();
  },
  purchasePaygSubscription: (call) => {
    const { order_id, job_id } = call.body;
    if (order_id) ownOrder(call, order_id);
    const [kind, id] = order_id ? ['order', order_id] : ['job', job_id];
    return ok({ url: `${call.origin}/services/checkout/${call.seller.record.seller_id}/${kind}/${id}` });
  },
  customerPortalLink: ({ origin, seller }) =>
    ok({ url: `${origin}/services/billing/${seller.record.seller_id}` }),
  /** Cards are looked at and forgotten: those that end in 0002 are declined. */
  saveCard: ({ seller, body }) => {
    if (!/^\d{13,16}$/.test(body.number)) return no('Your card number is invalid.');
    if (body.number.endsWith('0002')) return no('Your card was declined.');
    seller.record.credit_card_customer_id = `cus_sandbox_${seller.record.seller_id}`;
    return ok();
  },
  getSuperArtistBadgeStatus: () => ok([{ terms_violation: 0 }]),
  getTrackLevelsData: (call) => ok(levels(call)),
};
