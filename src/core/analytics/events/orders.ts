import type { SellerDetails } from '@/core/records';

import { event, type Tier, type Value } from '../event';
import {
  arg,
  field,
  orEmpty,
  passedRole,
  passedTier,
  quoted,
  quotedField,
  raw,
  rawField,
  storedRole,
  storedTier,
  text,
  tier,
} from '../properties';

interface SentMessage {
  order_id: Value;
  message: string;
}

interface ScreenedPdf {
  pdfLink?: string;
  url_list?: string[] | null;
  emails_list?: string[] | null;
  phone_list?: string[] | null;
}

export const ordersEvents = {
  sendMessage: event<[message: SentMessage, sellerId: Value]>('Send Message', {
    artist: arg(2),
    inquiryID: field(1, 'order_id'),
    pathname: '/orders-inquiries',
    ...storedRole,
  }),
  sendMessageSensitiveInformation: event<
    [message: SentMessage, sellerId: Value, email: Value, action: string, links: Value]
  >('Sensitive Information', {
    artist: arg(2),
    orderID: field(1, 'order_id'),
    email: arg(3),
    message: quotedField(1, 'message'),
    action: arg(4),
    pathname: '/orders-inquiries',
    links: quoted(5),
    ...storedRole,
  }),
  sendMessageSensitiveInformationContainsNumber: event<
    [message: SentMessage, sellerId: Value, email: Value, action: string, numbers: Value]
  >('Sensitive Information', {
    artist: arg(2),
    orderID: field(1, 'order_id'),
    email: arg(3),
    message: quotedField(1, 'message'),
    action: arg(4),
    number: quoted(5),
    pathname: '/orders-inquiries',
    ...storedRole,
  }),
  flagModal: event<
    [
      orderId: Value,
      email: Value,
      sellerId: Value,
      flagType: Value,
      flagOpeningDate: Value,
      flagClosingDate: Value,
    ]
  >('Flag Details', {
    artist: arg(3),
    email: arg(2),
    inquiryID: arg(1),
    flagType: arg(4),
    flagOpenDate: arg(5),
    flagCloseDate: arg(6),
    page: 'orders',
    pathname: '/orders-inquiries',
    ...storedRole,
  }),
  conversationPolicy: event<[sellerId: Value, email: Value, pathname: string]>('Conversation Policy', {
    artist: arg(1),
    email: arg(2),
    pathname: arg(3),
    ...storedRole,
  }),
  copyOrderBasedEmail: event<
    [sellerId: Value, email: Value, address: Value, addressType: Value, orderId: Value, source: string]
  >('Copy order based email', {
    artist: arg(1),
    email: arg(2),
    orderBasedEmail: arg(3),
    emailType: arg(4),
    inquiryID: arg(5),
    source: arg(6),
    pathname: '/order-inquiries',
    ...storedRole,
  }),
  copyInstagramLink: event<[sellerId: Value, email: Value, link: Value, orderId: Value, source: string]>(
    'Copy Instagram Link',
    {
      artist: arg(1),
      email: arg(2),
      'instagram link': arg(3),
      inquiryID: arg(4),
      source: arg(5),
      pathname: '/order-inquiries',
      ...storedRole,
    },
  ),
  keywordPopMessage: event<
    [sellerId: Value, orderId: Value, keywordType: Value, email: Value, sellerRole: Value]
  >('Keyword Pop Message', {
    artist: arg(1),
    orderID: arg(2),
    keywordType: arg(3),
    email: arg(4),
    pathname: '/order-inquiries',
    seller_role: arg(5),
    ...storedTier,
  }),
  productTour: event<
    [sellerId: Value, email: Value, country: Value, orderId: Value, action: string, pathname: string]
  >('Product Tour', {
    artist: arg(1),
    email: arg(2),
    artistLocation: arg(3),
    order_id: arg(4),
    action: arg(5),
    pathname: arg(6),
    ...storedRole,
  }),
  trackArchiveOrderList: event<[sellerId: Value, sellerRole: Value, ...tier: Tier]>('View Archived Order', {
    artist: arg(1),
    seller_role: arg(2),
    ...tier(3, 4),
    pathname: '/order-inquiries',
  }),
  quietOTP: event<[sellerId: Value, pathname: string, action: string, ...tier: Tier, artistType: Value]>(
    'Quiet OTP Order List',
    { artist: arg(1), action: arg(3), pathname: arg(2), ...tier(4, 5), artist_type: arg(6) },
  ),
  counterOTP: event<[sellerId: Value, action: string, orderId: Value, pathname: string, ...tier: Tier]>(
    'Counter OTP',
    { artist: arg(1), action: arg(2), orderId: arg(3), pathname: arg(4), ...tier(5, 6) },
  ),
  ctaOrdersList: event<[sellers: SellerDetails[], listType: string]>('CTA Orders List', {
    artist: field(1, 'seller_id'),
    pathname: '/membership',
    type: arg(2),
    ...passedTier(1),
  }),
  suspendAccountModal: event<[sellerId: Value, orderId: Value, ...tier: Tier]>('Account Suspended Popup', {
    artist: arg(1),
    orderId: arg(2),
    pathname: '/order-inquiries',
    ...tier(3, 4),
  }),
  canvasOrderAlert: event<
    [sellerId: Value, orderId: Value, action: string, sellerRole: Value, ...tier: Tier]
  >('Canvas Order Alert', {
    artist: arg(1),
    orderId: arg(2),
    action: arg(3),
    seller_role: arg(4),
    ...tier(5, 6),
    pathname: '/order-inquiries',
  }),
  updateOldInvoice: event<
    [sellerId: Value, email: Value, orderId: Value, type: Value, pathname: string, sellerRole: Value]
  >('Invoice Updated', {
    artist: arg(1),
    email: arg(2),
    inquiryID: arg(3),
    type: arg(4),
    pathname: arg(5),
    seller_role: arg(6),
    ...storedTier,
  }),
  shippingDetails: event<[sellerId: Value, action: string, orderId: Value, ...tier: Tier]>(
    'Shipping Details',
    { artist: arg(1), action: arg(2), orderId: arg(3), ...tier(4, 5), pathname: '/orders-inquiries' },
  ),
  shipmentInformation: event<
    [
      orderId: Value,
      userId: Value,
      sellers: SellerDetails[],
      trackingId: Value,
      courier: Value,
      action: string,
      pathname: string,
    ]
  >('Shipment Information', {
    inquiryId: raw(1),
    userId: raw(2),
    sellerId: rawField(3, 'seller_id'),
    trackingId: raw(4),
    shippingCourier: raw(5),
    action: raw(6),
    pathname: raw(7),
    ...passedRole(3),
  }),
  attachment: event<
    [
      email: Value,
      source: string,
      action: string,
      uploadStatus: Value,
      errorReason: Value,
      fileSize: Value,
      pathname: string,
    ]
  >('Attachment', {
    email: orEmpty(1),
    source: arg(2),
    action: orEmpty(3),
    upload_status: orEmpty(4),
    error_reason: orEmpty(5),
    file_size: orEmpty(6),
    pathname: arg(7),
    ...storedRole,
  }),
  pdfAnalyseTrack: event<
    [
      sellers: SellerDetails[],
      source: string,
      failed: Value,
      action: string,
      found: ScreenedPdf | undefined,
      pathname: string,
    ]
  >('PDF Attachment', {
    email: field(1, 'email'),
    source: arg(2),
    error: ([, , failed]) => text(failed || false),
    action: arg(4),
    pdfLink: quotedField(5, 'pdfLink'),
    url_list: quotedField(5, 'url_list'),
    emails_list: quotedField(5, 'emails_list'),
    phone_list: quotedField(5, 'phone_list'),
    pathname: arg(6),
    ...passedRole(1),
  }),
  orderAttachment: event<[sellers: SellerDetails[], orderId: Value]>('Order Attachment', {
    artist: field(1, 'seller_id'),
    orderId: arg(2),
    ...passedTier(1),
  }),
  voiceCallPopUp: event<[sellerId: Value, action: string, orderId: Value, ...tier: Tier]>('Call PopUp', {
    artist: arg(1),
    action: arg(2),
    orderId: arg(3),
    ...tier(4, 5),
    pathname: '/orders-inquiries',
  }),
  sellerCallingBuyer: event<[sellerId: Value, email: Value, orderId: Value, userId: Value]>('Make Call', {
    artist: arg(1),
    email: arg(2),
    inquiryID: arg(3),
    user_id: arg(4),
    action: 'call',
    page: 'orders',
    pathname: '/order-inquiries',
    ...storedRole,
  }),
  playRecording: event<
    [sellerId: Value, email: Value, orderId: Value, recordingLink: Value, callDuration: Value]
  >('Play recording', {
    artist: arg(1),
    email: arg(2),
    inquiryID: arg(3),
    recording_url: arg(4),
    call_duration: arg(5),
    page: 'orders',
    pathname: '/order-inquiries',
  }),
  addNotes: event<[sellerId: Value, orderId: Value, email: Value, action: string, noteText: Value]>('Notes', {
    artist: arg(1),
    email: arg(3),
    inquiryID: arg(2),
    action: arg(4),
    notes: quoted(5),
    page: 'orders',
    pathname: '/order-inquiries',
    ...storedRole,
  }),
  scheduleMeetingEvents: event<
    [
      sellerId: Value,
      userId: Value,
      orderId: Value,
      meetingTitle: Value,
      start: Value,
      duration: Value,
      meetingLink: Value,
      description: Value,
      action: string,
    ]
  >('Schedule Meetings', {
    artist: arg(1),
    user_id: arg(2),
    order_id: arg(3),
    title: quoted(4),
    start_date: arg(5),
    duration: arg(6),
    location: quoted(7),
    description: quoted(8),
    action: arg(9),
    ...storedRole,
    pathname: '/order',
  }),
  reportSpam: event<
    [
      sellerId: Value,
      reportType: Value,
      id: Value,
      action: string,
      category: Value,
      notes: Value,
      pathname: string,
    ]
  >('Report Spam', {
    artist: arg(1),
    reportType: arg(2),
    'ID job/order': arg(3),
    action: arg(4),
    spam_category: arg(5),
    spam_notes: quoted(6),
    pathname: arg(7),
    ...storedRole,
  }),
};
