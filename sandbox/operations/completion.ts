/*
 * Answers the calls that follow the work on an order: reports, reviews, sales and parcel tracking.
 * Calls that name an order go through ownOrder first, while sales are matched by the seller's id.
 * Changes are made on the stored rows themselves, so later reads return them.
 */
import { DAY, stamp } from '../clock';

import { no, ok, type Handlers } from './call';
import { ownOrder } from './orders';
import { keep } from './uploads';

/** What the carrier saw of a parcel, in the shape in which it tells. */
function scans(now: Date) {
  // Times are counted back from now, and fractions of a day work too: 2.1 is two days and 2.4
  // hours ago.
  const scan = (daysAgo: number, eventType: string, eventDescription: string, city: string) => ({
    date: new Date(now.getTime() - daysAgo * DAY).toISOString(),
    eventType,
    eventDescription,
    scanLocation: { city, stateOrProvinceCode: 'VIC', countryCode: 'AU', countryName: 'Australia' },
  });
  // Newest first.
  return [
    scan(1, 'OD', 'On FedEx vehicle for delivery', 'RICHMOND'),
    scan(2, 'AR', 'At destination sort facility', 'MELBOURNE'),
    scan(2.1, 'DP', 'Departed FedEx location', 'FITZROY'),
    scan(4, 'PU', 'Picked up', 'FITZROY'),
    scan(4.5, 'OC', 'Shipment information sent to FedEx', 'FITZROY'),
  ];
}

export const completionOperations: Handlers = {
  completeOrder: (call) => {
    // Called for its check alone; the order is left unchanged.
    ownOrder(call, call.body.order_id);
    return ok();
  },
  sellerExperienceRequest: (call) => {
    const { order_id } = ownOrder(call, call.body.order_id);
    // The id and the order's id come after the body and so win over fields of the same name.
    call.data.experiences.push({ ...call.body, id: call.data.nextId(), order_id });
    return ok();
  },
  updateExperience: (call) => {
    // The parameter is the report's id, not the order's, so the report has to be found before its
    // order can be checked.
    const entry = call.data.experiences.find(({ id }) => id === Number(call.params[0]));
    if (!entry) return no('There is no such report');
    ownOrder(call, entry.order_id);
    entry.uploaded_img = call.body.uploaded_img;
    return ok();
  },
  getReviewByOrder: (call) => {
    const order = ownOrder(call, call.params[0]);
    // The seller's reports are picked by order, but the client's reviews by user, so they may
    // include reviews from that client's other orders.
    return ok({
      sellerReviews: call.data.experiences.filter(({ order_id }) => order_id === order.order_id),
      buyerReviews: call.data.reviews.filter(({ user_id }) => user_id === order.user_id),
    });
  },
  sellerReviewRequest: (call) => {
    ownOrder(call, call.body.order_id);
    return { ...ok(), message: 'The client has been asked for a review' };
  },
  getReviews: ({ data, seller }) =>
    ok(data.reviews.filter(({ seller_id }) => seller_id === seller.record.seller_id)),
  // Works for the seller named in the parameter, who needn't be the one signed in.
  getAverageReviews: ({ data, params }) => {
    const stars = data.reviews
      .filter(({ seller_id }) => seller_id === Number(params[0]))
      .map(({ ratings }) => ratings);
    const total = stars.reduce((sum, each) => sum + each, 0);
    // Ratings of 5, 4 and 4 give the text "4.3" with a total of 3. Without reviews the list is
    // empty, which also avoids dividing by zero.
    return ok(
      stars.length ? [{ avg_rating: (total / stars.length).toFixed(1), total_reviews: stars.length }] : [],
    );
  },
  uploadReviewImage: ({ data, origin, body }) => {
    const url = keep(data, origin, body.file_name, Buffer.from(body.image_url, 'base64'));
    const review = data.reviews.find(({ id }) => id === Number(body.id));
    if (review) review.review_image = url;
    return { ...ok(), url };
  },
  getSalesDetails: ({ data, seller }) => {
    const sales = data.sales.filter(({ seller_id }) => seller_id === seller.record.seller_id);
    // A seller without sales gets an empty text, not an empty list.
    return ok(sales.length ? sales : '');
  },
  // The answer is a list even for one sale, and an empty one if the sale is another seller's.
  getSoldProductDetails: ({ data, seller, params }) =>
    ok(
      data.sales.filter(
        ({ id, seller_id }) => id === Number(params[0]) && seller_id === seller.record.seller_id,
      ),
    ),
  updateOrderTrackingStatus: ({ data, seller, body, params }) => {
    const sale = data.sales.find(({ id }) => id === Number(params[0]));
    // Covers a missing sale as well, since its seller_id is then undefined.
    if (sale?.seller_id !== seller.record.seller_id) return no('There is no such sale');
    // An empty or missing date becomes undefined, which lets the defaults below step in.
    const local = (date: unknown) => (date ? stamp(new Date(String(date))) : undefined);
    // Defaults apply only to undefined, so a date that wasn't sent keeps the value the sale
    // already has.
    const { dispatch_date = sale.dispatch_date, shipped_date = sale.shipped_date } = {
      dispatch_date: local(body.dispatch_date),
      shipped_date: local(body.shipped_date),
    };
    // The dates come last, or the body's unconverted ones would overwrite them.
    Object.assign(sale, body, { dispatch_date, shipped_date });
    return ok();
  },
  /** Kept as the text in which the app reads it back. */
  updateTrackingDetails: (call) => {
    // Text is stored as it is; turning it into JSON again would wrap it in a second pair of
    // quotes.
    const { tracking_details: details } = call.body;
    ownOrder(call, call.params[0]).tracking_details =
      typeof details === 'string' ? details : JSON.stringify(details);
    return ok();
  },
  // Any number of exactly twelve digits gets the same journey, dated back from now; others are
  // refused.
  getFedexTrackingDetails: ({ body, now }) =>
    /^\d{12}$/.test(body.trackingNumber)
      ? ok({
          tracking: { output: { completeTrackResults: [{ trackResults: [{ scanEvents: scans(now) }] }] } },
        })
      : no('The carrier does not know this number'),
};
