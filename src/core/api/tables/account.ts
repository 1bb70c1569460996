import {
  appVersion,
  commonServiceForSeller,
  dashboardKpiCount,
  number,
  profileViews,
  sellerDetails,
  serviceCategory,
  serviceSubCategory,
  text,
  type SellerDetails,
} from '@/core/records';

import type { SellerRegistration } from '../bodies';
import { bareOperation, operation, type Id } from '../operation';

/** On a paused account this is what the server says about the pause. */
const accountHeld = { seller_id: number, email: text, first_name: text, last_name: text };

const startUp = {
  /** Android's version, then that of iOS. */
  getAppVersion: operation('GET', 'get_app_version').gives([appVersion]),
  getSellerDetails: operation('GET', 'get_seller_details').gives([sellerDetails]),
  getCommonServiceSeller: operation('GET', 'common-service-for-seller-details').gives(commonServiceForSeller),
  getLowHighRangeValue: bareOperation<[], unknown>('GET', 'low_high_range'),
  getAllServiceCategories: operation('GET', 'get_all_service_categories').gives([serviceCategory]),
  getAllServiceCategoriesFromBuyer: operation('GET', 'get_all_service_categories', {
    base: 'public',
  }).gives([serviceCategory]),
  getAllSubCategories: operation('GET', 'get_all_service_sub_categories').gives([serviceSubCategory]),
};

const signIn = {
  logIn: operation<[{ email: string; password: string }]>('POST', 'seller_login').gives(accountHeld),
  saveDeviceId: operation<[{ seller_id: Id | null | undefined; device_id: string | null }]>(
    'POST',
    'save_device_id',
    { keepsSession: true },
  ),
  forgotPasswordLink: operation<[{ email: string }]>('POST', 'forgot_password_link'),
  getAccountFromCode: operation<[{ code: string; type: 1 }]>('POST', 'get_account_from_code').gives(
    accountHeld,
  ),
  appleSignIn: operation<[{ identityToken: string }]>('POST', 'apple/login').gives(accountHeld),
  createSeller: operation<[SellerRegistration]>('POST', 'create_seller', { base: 'public' }),
  updateQuiz: operation<[{ quiz: 'passed' | 'failed' }]>('POST', 'update-quiz'),
  updateAccountTerms: operation<[{ is_accepted_terms: 1; signBase64ImageURL: string }]>(
    'POST',
    'update_seller_terms',
  ),
  updateNewPlatformTerms: operation<[{ new_platform_agreement: 1; signBase64ImageURL: string }]>(
    'POST',
    '/update_new_platform_agreement/',
  ),
};

const seller = {
  updateSellerDetails: operation<[changes: Partial<SellerDetails>, sellerId: Id]>(
    'PUT',
    'update_seller_details_common_service/{1}',
  ),
  changePassword: operation<[{ password: string; confirm: string; seller_id: Id }]>(
    'POST',
    'v2/change_password',
  ),
  deleteAccount: operation<[{ password: string; reason_notes: string }]>('POST', 'delete_account'),
  /** "1" sends a code to the address, "2" checks the code, "3" checks it for a changed address. */
  verifyEmail: operation<[{ type: '1' | '2' | '3'; email: string; otp?: string }]>(
    'POST',
    'verify_email_otp/',
  ),
  updateProgressMeter: operation<[{ progress_meter: string; seller_id: Id }]>(
    'POST',
    'update_progress_meter',
  ),
  sellerProfileReviewRequest: operation('POST', 'profile_review_request'),
  getDashboardKpiCount: operation('GET', 'get-dashboard-kpi-count').gives(dashboardKpiCount),
  getEventCount: operation<[{ from_date: string; to_date: string; event: string[]; artist: Id }]>(
    'POST',
    'get-event-count',
  ).gives([profileViews]),
};

export const account = { ...startUp, ...signIn, ...seller };
