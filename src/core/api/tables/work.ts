import type {
  AverageReview,
  BuyArtSale,
  Job,
  OrderEvent,
  PayoutAccount,
  PayoutTimeline,
  Review,
  SellerImageCount,
  Transaction,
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
  connectStripeAccount: operation<[], { url: string }>('GET', 'connect_stripe_account'),
  retrieveStripeAccount: operation<[], PayoutAccount>('GET', 'retrieve_stripe_account'),
  checkStripeStatus: operation<[], { action_needed?: unknown; stripe_status?: unknown }>(
    'GET',
    'check_stripe_status/',
  ),
  generateStripeAccountLink: operation<[], { url: string }>('GET', 'generate_stripe_account_link'),
  generateStripeDashboardLink: operation<[], { url: string }>('GET', 'generate_stripe_dashboard_link'),
  resetStripe: operation('GET', 'reset_stripe_account/'),
  requestPayment: operation<[{ invoice_details_ids: string }]>('POST', 'request_to_release_payment'),
  requestPaymentBalance: operation<
    [{ invoice_master_id: Id; invoice_count: Id; invoice_details_ids: string }]
  >('POST', 'send_payment_request'),
  requestBankTransferPayment: operation<[BankTransferRequest]>('POST', 'request_balance/'),
  paymentTimelineV2: operation<[balanceTransactionId: Id], PayoutTimeline | ''>(
    'POST',
    'v2/payment_timeline/{0}',
  ),
  getTransactions: operation<
    [{ seller_id: Id; start_payment_date?: string; end_payment_date?: string }],
    Transaction[]
  >('POST', 'get-payment-details'),
};

const jobs = {
  getJobsListV3: operation<[JobSearch], Job[]>('POST', 'v3/get_jobs_list'),
  getInActiveSellerJobsList: operation<[Page], Job[]>('POST', 'get_jobs'),
  getFavouriteJobsList: operation<[Page], Job[]>('POST', 'view_fav_list/'),
  getArchivedJobsList: operation<[Page], Job[]>('POST', 'view_archive_jobs/'),
  /** With `id`, the entry in the saved list, the job is taken off that list. */
  updateJobsFavouriteList: operation<[{ job_id: Id; id?: Id }], { wishlist_id?: number | null }>(
    'POST',
    'add_update_favourite_job/',
  ),
  notInterestedJob: operation<[{ job_id: Id }]>('POST', 'move_job_to_not_interested'),
  /** For the job behind an order that began with a message, the id is followed by "?type=order". */
  getJobsDetails: operation<[jobId: Id], Job[]>('GET', 'get_job_details/{0}'),
  jobListSendMessage: operation<[JobAnswer], { order_id: number }>('POST', 'maskSellerEmail'),
  referJobSubmit: operation<[JobReferral]>('POST', 'v1/refer_job'),
  getSellerImagesCount: operation<[], SellerImageCount[]>('GET', 'get_seller_images_count'),
};

const calls = {
  requestVoiceCallNumber: operation<
    [{ seller_id: Id; order_id: Id; user_id: Id; country_code?: string | null }],
    { number_assigned?: string | null }
  >('POST', 'request_voice_call/'),
  getTwilioToken: operation('GET', 'token'),
  saveConsentToRecord: operation<[orderId: Id]>('GET', 'save_consent_to_record/{0}'),
  updateSellerOrderNotes: operation<[orderId: Id, { seller_notes: string }]>(
    'PUT',
    'update_seller_notes/{0}',
  ),
  getOrderEvents: operation<[orderId: Id], OrderEvent[]>('GET', 'get_order_events/{0}'),
  getMeetingUrl: operation<[], string>('GET', 'get_meeting_url/'),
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
  getReviews: operation<[], Review[]>('GET', 'get_review_by_seller'),
  getAverageReviews: operation<[sellerId: Id], AverageReview[]>('GET', 'average_review_seller/{0}'),
  uploadReviewImage: operation<[{ file_name: string; image_url: string; type: 'image/jpeg'; id: Id }]>(
    'POST',
    'save_review_image/',
  ),
};

const sales = {
  getSalesDetails: operation<[], BuyArtSale[]>('GET', 'get_buy_art_details/'),
  updateOrderTrackingStatus: operation<[ShippingUpdate, saleId: Id]>('POST', 'update_buy_art_details/{1}'),
  updateTrackingDetails: operation<[orderId: Id, { tracking_details: ShippingUpdate }]>(
    'PUT',
    '/update_tracking_details/{0}',
  ),
  getSoldProductDetails: operation<[soldProductId: Id], BuyArtSale[]>(
    'GET',
    '/v1/get_buy_art_detail_by_id/{0}',
  ),
  getFedexTrackingDetails: operation<[{ trackingNumber: string }]>('POST', '/fedex_tracking_detail/'),
};

export const work = { ...payments, ...jobs, ...calls, ...completion, ...sales };
