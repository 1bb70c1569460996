import {
  always,
  asIs,
  averageReview,
  buyArtSale,
  job,
  number,
  orderEvent,
  payoutAccount,
  payoutTimeline,
  review,
  scanEvent,
  sellerImageCount,
  text,
  transaction,
  type OrderEvent,
} from '@/core/records';

import type {
  BankTransferRequest,
  ExperienceBody,
  JobAnswer,
  JobReferral,
  JobSearch,
  ShippingUpdate,
} from '../bodies';
import { operation, type Id } from '../operation';

import type { Page } from './page';

const payments = {
  connectStripeAccount: operation('GET', 'connect_stripe_account').gives({ url: always(text) }),
  retrieveStripeAccount: operation('GET', 'retrieve_stripe_account').gives(payoutAccount),
  checkStripeStatus: operation('GET', 'check_stripe_status/').gives({
    action_needed: asIs<unknown>(),
    stripe_status: asIs<unknown>(),
  }),
  generateStripeAccountLink: operation('GET', 'generate_stripe_account_link').gives({ url: always(text) }),
  generateStripeDashboardLink: operation('GET', 'generate_stripe_dashboard_link').gives({
    url: always(text),
  }),
  resetStripe: operation('GET', 'reset_stripe_account/'),
  requestPayment: operation<[{ invoice_details_ids: string }]>('POST', 'request_to_release_payment'),
  requestPaymentBalance: operation<
    [{ invoice_master_id: Id; invoice_count: Id; invoice_details_ids: string }]
  >('POST', 'send_payment_request'),
  requestBankTransferPayment: operation<[BankTransferRequest]>('POST', 'request_balance/'),
  paymentTimelineV2: operation<[balanceTransactionId: Id]>('POST', 'v2/payment_timeline/{0}').gives(
    payoutTimeline,
  ),
  getTransactions: operation<[{ seller_id: Id; start_payment_date?: string; end_payment_date?: string }]>(
    'POST',
    'get-payment-details',
  ).gives([transaction]),
};

const jobs = {
  getJobsListV3: operation<[JobSearch]>('POST', 'v3/get_jobs_list').gives([job]),
  getInActiveSellerJobsList: operation<[Page]>('POST', 'get_jobs').gives([job]),
  getFavouriteJobsList: operation<[Page]>('POST', 'view_fav_list/').gives([job]),
  getArchivedJobsList: operation<[Page]>('POST', 'view_archive_jobs/').gives([job]),
  /** With `id`, the entry in the saved list, the job is taken off that list. */
  updateJobsFavouriteList: operation<[{ job_id: Id; id?: Id }]>('POST', 'add_update_favourite_job/').gives({
    wishlist_id: number,
  }),
  notInterestedJob: operation<[{ job_id: Id }]>('POST', 'move_job_to_not_interested'),
  /** For the job behind an order that began with a message, the id is followed by "?type=order". */
  getJobsDetails: operation<[jobId: Id]>('GET', 'get_job_details/{0}').gives([job]),
  jobListSendMessage: operation<[JobAnswer]>('POST', 'maskSellerEmail').gives({ order_id: always(number) }),
  referJobSubmit: operation<[JobReferral]>('POST', 'v1/refer_job'),
  getSellerImagesCount: operation('GET', 'get_seller_images_count').gives([sellerImageCount]),
};

const calls = {
  requestVoiceCallNumber: operation<
    [{ seller_id: Id; order_id: Id; user_id: Id; country_code?: string | null }]
  >('POST', 'request_voice_call/').gives({ number_assigned: text }),
  getTwilioToken: operation('GET', 'token'),
  saveConsentToRecord: operation<[orderId: Id]>('GET', 'save_consent_to_record/{0}'),
  updateSellerOrderNotes: operation<[orderId: Id, { seller_notes: string }]>(
    'PUT',
    'update_seller_notes/{0}',
  ),
  getOrderEvents: operation<[orderId: Id]>('GET', 'get_order_events/{0}').gives([orderEvent]),
  getMeetingUrl: operation('GET', 'get_meeting_url/').gives(text),
  scheduleMeetingEvents: operation<[OrderEvent]>('POST', 'schedule_meeting_event'),
  reportSpam: operation<[{ id: Id; type: 'Order' | 'Job'; spam_category: string; spam_notes: string }]>(
    'POST',
    'report_spam_job',
  ),
};

const completion = {
  sellerExperienceRequest: operation<[ExperienceBody]>('POST', 'action_seller_experience'),
  updateExperience: operation<[reviewId: Id, { uploaded_img: string }]>(
    'PUT',
    'update_seller_experience/{0}',
  ),
  sellerReviewRequest: operation<
    [{ order_id: Id; user_id: Id; seller_id: Id; notification_type: 'review-email' }]
  >('POST', 'action_item_review'),
  getReviews: operation('GET', 'get_review_by_seller').gives([review]),
  getAverageReviews: operation<[sellerId: Id]>('GET', 'average_review_seller/{0}').gives([averageReview]),
  uploadReviewImage: operation<[{ file_name: string; image_url: string; type: 'image/jpeg'; id: Id }]>(
    'POST',
    'save_review_image/',
  ),
};

const sales = {
  getSalesDetails: operation('GET', 'get_buy_art_details/').gives([buyArtSale]),
  updateOrderTrackingStatus: operation<[ShippingUpdate, saleId: Id]>('POST', 'update_buy_art_details/{1}'),
  updateTrackingDetails: operation<[orderId: Id, { tracking_details: ShippingUpdate }]>(
    'PUT',
    '/update_tracking_details/{0}',
  ),
  getSoldProductDetails: operation<[soldProductId: Id]>('GET', '/v1/get_buy_art_detail_by_id/{0}').gives([
    buyArtSale,
  ]),
  getFedexTrackingDetails: operation<[{ trackingNumber: string }]>('POST', '/fedex_tracking_detail/').gives({
    tracking: { output: { completeTrackResults: [{ trackResults: [{ scanEvents: [scanEvent] }] }] } },
  }),
};

export const work = { ...payments, ...jobs, ...calls, ...completion, ...sales };
