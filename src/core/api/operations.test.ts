import { requestOf, type Operation } from './operation';
import { operations } from './operations';

const request = (name: keyof typeof operations, ...args: unknown[]) =>
  requestOf(operations[name] as Operation, args);

/** As the server has them, misspelt or not. The sandbox answers by the app's tables, so it can't notice a slip there. */
const onTheServer = `
  addLinkvaleLink POST add_linkvale_link/
  addSellerPricing POST add_pricing
  analysePdf POST analyse_pdf/
  appleSignIn POST apple/login
  changePassword POST v2/change_password
  checkStripeStatus GET check_stripe_status/
  completeOrder POST complete_seller_status
  connectStripeAccount GET connect_stripe_account
  counterOTP POST counter_otp/
  counterOTPOrderDetail GET get_counter_otp_details/{0}
  createSeller POST public create_seller
  customerPortalLink GET redirect_to_customer_portal
  deleteAccount POST delete_account
  deleteInvoice POST delete_invoice_item
  deleteLinkvaleLink POST delete_linkvale_link/{0}
  deleteOffer POST delete_offer
  deleteOfferV2 POST v2/delete_offer
  deletePortfolioImage GET delete_service_image/{0}
  deletePortfolioImageV2 POST remove_art_work
  deleteQuote POST delete_quote_item
  disconnectInstagram PUT disconnect_instagram/{0}
  editInvoice POST edit_invoice
  editOffer POST edit_offer
  editOfferV2 POST v2/edit_offer
  editQuote POST edit_quote
  fetchInstaImages POST fetch_insta_images_v2/{0}
  forgotPasswordLink POST forgot_password_link
  generateReferralLink GET v1/generate_referral_code
  generateStripeAccountLink GET generate_stripe_account_link
  generateStripeDashboardLink GET generate_stripe_dashboard_link
  getAccountFromCode POST get_account_from_code
  getAccounts GET bank_account_details
  getActiveInactiveLogs GET get_seller_action_logs
  getAllPricing POST get_pricing
  getAllServiceCategories GET get_all_service_categories
  getAllServiceCategoriesFromBuyer GET public get_all_service_categories
  getAllStatesByCountry GET /get_all_states_by_country/{0}
  getAllSubCategories GET get_all_service_sub_categories
  getAllTags GET get_all_tags
  getAppVersion GET get_app_version
  getArchivedJobsList POST view_archive_jobs/
  getArchivedOrdersList POST get_archive_orders/
  getArtistReferralList GET check_refer_artist_progress/
  getAverageReviews GET average_review_seller/{0}
  getBuyerDetails POST buyer_details
  getCanvasOTPOrderList GET get_canvas_quite_otp_orders/
  getCommonServiceSeller GET common-service-for-seller-details
  getConversationByOrderV2 GET v2/get_conversation_by_order/{0}/{1}/{2}
  getCTAList POST call_to_action_list/
  getDashboardKpiCount GET get-dashboard-kpi-count
  getEventCount POST get-event-count
  getFavouriteJobsList POST view_fav_list/
  getFedexTrackingDetails POST /fedex_tracking_detail/
  getImageSaveList POST get_image_save_list
  getInActiveSellerJobsList POST get_jobs
  getInvoiceByOrder GET get_invoice_by_order/{0}
  getInvoiceFromDashboardOrder GET get_invoice_from_dshboard_order/{0}
  getInvoiceUrl POST get_invoice_pdf
  getJobsDetails GET get_job_details/{0}
  getJobsListV3 POST v3/get_jobs_list
  getLinkvaleLink GET get_linkvale_links/
  getLowHighRangeValue GET low_high_range
  getMeetingUrl GET get_meeting_url/
  getNotificationLogs POST get_notification_logs/
  getNotificationSetting GET email_subscription
  getOffersListV2 GET v2/get_offers_list/{0}
  getOffersListV3 GET v3/get_offers_list/{0}
  getOrderAttachments GET /v1/get_order_attachments/{0}
  getOrderBySeller GET get_order_by_seller
  getOrderDetails GET get_order_details/{0}
  getOrderEvents GET get_order_events/{0}
  getOrderFromInvoice GET get_order_for_invoice/{0}
  getOrderStatusList GET get_order_status_list
  getPortfolioImages GET get_service_images/{0}/{1}
  getPushNotificationSetting GET get_notification_setting
  getQuiteOTPOrdersList GET get_quite_otp_orders
  getQuoteByOrder GET get_quote_by_order/{0}
  getQuoteFromDashboardOrder GET get_quote_from_dshboard_order/{0}
  getQuoteUrl POST get_quote_pdf
  getReminder GET get_reminder/{0}
  getReviewByOrder GET get_order_reviews/{0}
  getReviews GET get_review_by_seller
  getSalesDetails GET get_buy_art_details/
  getSaveArtAndFollowers POST get_save_art_and_followers
  getSellerDetails GET get_seller_details
  getSellerImagesCount GET get_seller_images_count
  getSoldProductDetails GET /v1/get_buy_art_detail_by_id/{0}
  getSubscriptionPackagesV3 GET v3/subscription_packages
  getSuperArtistBadgeStatus GET check_super_artist_badge
  getTagsBySubcategory POST get_tags/
  getTipDetails GET get_tip_information/{0}
  getTrackLevelsData GET track_levels
  getTransactions POST get-payment-details
  getTwilioToken GET token
  initInstagram POST init_instagram
  insertMultipleSellerPricing POST pricing
  jobListSendMessage POST maskSellerEmail
  logIn POST seller_login
  makeAnOffer POST make_an_offer
  makeAnOfferV2 POST v2/make_an_offer
  makeMultipleOffers POST make_multiple_offers
  markAsReadOrderConversation GET message_is_read/{0}
  markCSMessageAsRead PUT /read_cs_message/{0}
  newAccountAddition POST manage_bank_account
  notInterestedJob POST move_job_to_not_interested
  notInterestedLead POST not_interested_lead
  paymentTimelineV2 POST v2/payment_timeline/{0}
  purchasePaygSubscription POST activate_payg_plan
  purchaseSubscriptionV2 POST select_membership
  referJobSubmit POST v1/refer_job
  reportSpam POST report_spam_job
  requestBankTransferPayment POST request_balance/
  requestPayment POST request_to_release_payment
  requestPaymentBalance POST send_payment_request
  requestVoiceCallNumber POST request_voice_call/
  resetStripe GET reset_stripe_account/
  retrieveStripeAccount GET retrieve_stripe_account
  saveAndSubmitOffer POST save_and_submit_offer
  saveCard POST save_card/
  saveConsentToRecord GET save_consent_to_record/{0}
  saveDeviceId POST save_device_id
  saveInvoice POST insert_invoice_data
  saveMultipleInvoice POST insert_multiple_invoice_data
  saveMultipleQuote POST insert_multiple_quote_data
  saveQuote POST insert_quote_data
  scheduleMeetingEvents POST schedule_meeting_event
  sellerExperienceRequest POST action_seller_experience
  sellerProfileReviewRequest POST profile_review_request
  sellerReviewRequest POST action_item_review
  sendMessageV2 POST v2/create_message
  setNotificationSetting POST change_subscription_setting/
  updateAccounts POST update_payment
  updateAccountTerms POST update_seller_terms
  updateExperience PUT update_seller_experience/{0}
  updateJobsFavouriteList POST add_update_favourite_job/
  updateLinkvaleLink POST update_linkvale_link/{0}
  updateLinkvaleLinkSequence POST update_link_sequence/
  updateLinkvaleSlug POST update_linkvale_slug/
  updateNewPlatformTerms POST /update_new_platform_agreement/
  updateNotificationLogs POST update_notification_logs/
  updateOfferName POST edit_offer_to/
  updateOldInvoicePdf POST update_invoice_pdf
  updateOrderConversationIsRead POST update_isread_status
  updateOrderStatus GET update_order_status/{0}/{1}
  updateOrderTrackingStatus POST update_buy_art_details/{1}
  updatePortfolioOrder POST update_order
  updateProgressMeter POST update_progress_meter
  updatePushNotificationSetting POST notification_setting/
  updateQuiz POST update-quiz
  updateSellerData PUT update_seller_data
  updateSellerDetails PUT update_seller_details_common_service/{1}
  updateSellerOrderNotes PUT update_seller_notes/{0}
  updateSellerPricing PUT update_pricing/{1}
  updateTrackingDetails PUT /update_tracking_details/{0}
  uploadReviewImage POST save_review_image/
  verifyEmail POST verify_email_otp/
`;

test('each operation goes where the server expects it', () => {
  const rows = Object.entries(operations).map(([name, { verb, base, path }]) =>
    [name, verb, base, path].filter(Boolean).join(' '),
  );
  expect(rows.sort()).toEqual(onTheServer.trim().split(/\n */).sort());
});

test.each([
  ['a build for tests', 'true'],
  ['any other build', ''],
])('%s has only to do with its own environment', (_, mode) => {
  const { env } = process;
  process.env = { ...env, EXPO_PUBLIC_TEST_MODE: mode };
  jest.isolateModules(() => {
    const { sites, analyticsToken }: typeof import('@/core/config') = jest.requireActual('@/core/config');
    const own = [...Object.values(sites), analyticsToken];
    expect(own.filter((its) => its.includes('staging') !== (mode === 'true'))).toEqual([]);
  });
  process.env = env;
});

test.each<[keyof typeof operations, unknown[], string, unknown]>([
  ['updateSellerPricing', [{ price: 5 }, 3], 'update_pricing/3', { price: 5 }],
  ['deleteLinkvaleLink', [4, { id: 4 }], 'delete_linkvale_link/4', { id: 4 }],
  ['getJobsDetails', ['377?type=order'], 'get_job_details/377?type=order', undefined],
  ['updatePortfolioOrder', [[{ id: 1 }]], 'update_order', { image_list: [{ id: 1 }] }],
])('%s with %j', (name, args, address, body) => {
  expect(request(name, ...args)).toEqual({ address, body });
});

test('an id can not lead to another address', () => {
  expect(request('getOrderDetails', '5/../../delete').address).toBe('get_order_details/5%2F..%2F..%2Fdelete');
  expect(request('getJobsDetails', '5?a=/x#b').address).toBe('get_job_details/5%3Fa%3D%2Fx%23b');
  for (const id of ['..', '.', '', '..?type=order']) {
    expect(() => request('getJobsDetails', id)).toThrow('Not a path parameter');
  }
});
