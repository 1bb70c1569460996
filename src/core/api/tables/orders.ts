import {
  always,
  asIs,
  buyerContact,
  chatMessage,
  ctaOrderEntry,
  invoiceDetails,
  invoiceRecord,
  offer,
  orderDetails,
  orderForInvoice,
  orderReviews,
  orderStatusListItem,
  orderSummary,
  otpCounterEntry,
  quietOtpOrder,
  quoteDetails,
  quoteRecord,
  text,
  tip,
  type CtaListType,
} from '@/core/records';

import type {
  CompletionMail,
  InvoiceBody,
  InvoiceChange,
  OffPlatformAnswer,
  OfferAddressee,
  OfferBody,
  OfferKey,
  OfferSubmission,
  QuoteBody,
  QuoteChange,
} from '../bodies';
import { bareOperation, operation, type Id } from '../operation';

import type { Page } from './page';

const lists = {
  getOrderBySeller: operation('GET', 'get_order_by_seller').gives([orderSummary]),
  getOrderStatusList: operation('GET', 'get_order_status_list').gives([orderStatusListItem]),
  getArchivedOrdersList: operation<[Page]>('POST', 'get_archive_orders/').gives([orderSummary]),
  updateOrderConversationIsRead: operation<[{ order_id: Id }]>('POST', 'update_isread_status'),
  getQuiteOTPOrdersList: operation('GET', 'get_quite_otp_orders').gives([quietOtpOrder]),
  getCanvasOTPOrderList: operation('GET', 'get_canvas_quite_otp_orders/').gives([quietOtpOrder]),
  counterOTP: operation<[OffPlatformAnswer]>('POST', 'counter_otp/'),
  markCSMessageAsRead: operation<[orderId: Id, { is_cs_message_read: 1 }]>('PUT', '/read_cs_message/{0}'),
  counterOTPOrderDetail: operation<[orderId: Id]>('GET', 'get_counter_otp_details/{0}').gives([
    otpCounterEntry,
  ]),
  getCTAList: operation<[{ type: CtaListType }]>('POST', 'call_to_action_list/').gives({
    response: [ctaOrderEntry],
  }),
};

interface NewMessage {
  order_id: Id;
  message: string;
  message_from: 'S';
  /** File links joined by commas. */
  chat_img: string;
  sent_via: 'mobile_app';
  /** A notice of a shipment says it in its own way. */
  paid_order: 0 | 1 | true;
  /** The message again, when the seller sends it although it holds contact details. */
  sensitive_info?: string;
}

const foundInPdf = {
  pdfLink: always(text),
  pdfName: always(text),
  emails_list: [text],
  url_list: [text],
  phone_list: [text],
};

const conversation = {
  getOrderDetails: operation<[orderId: Id]>('GET', 'get_order_details/{0}').gives([orderDetails]),
  getConversationByOrderV2: operation<[orderId: Id, page: number, pageSize: number]>(
    'GET',
    'v2/get_conversation_by_order/{0}/{1}/{2}',
  ).gives([chatMessage]),
  markAsReadOrderConversation: operation<[messageId: Id]>('GET', 'message_is_read/{0}'),
  sendMessageV2: operation<[NewMessage]>('POST', 'v2/create_message'),
  /** An empty list stands for a client without contact details. */
  getBuyerDetails: operation<[{ user_id: Id }]>('POST', 'buyer_details').gives(buyerContact),
  getReminder: operation<[orderId: Id]>('GET', 'get_reminder/{0}'),
  updateOldInvoicePdf: operation<[{ order_id: Id }]>('POST', 'update_invoice_pdf'),
  getOrderAttachments: operation<[orderId: Id]>('GET', '/v1/get_order_attachments/{0}').gives([
    { chat_img: text },
  ]),
  analysePdf: operation<[{ pdfLink: string; pdfName: string; country_abbra_name?: string | null }]>(
    'POST',
    'analyse_pdf/',
  ).gives(foundInPdf),
};

const status = {
  updateOrderStatus: operation<[orderId: Id, status: Id]>('GET', 'update_order_status/{0}/{1}').gives({
    top_artist_level: asIs<unknown>(),
    pro_level: asIs<unknown>(),
  }),
  notInterestedLead: operation<[{ order_id: Id; reason: string; seller_id: Id }]>(
    'POST',
    'not_interested_lead',
  ),
  completeOrder: operation<[CompletionMail]>('POST', 'complete_seller_status'),
};

/** Orders with invoices of the older kind use the operations without a version. */
const offers = {
  getOffersListV2: operation<[orderId: Id]>('GET', 'v2/get_offers_list/{0}').gives([offer]),
  getOffersListV3: operation<[orderId: Id]>('GET', 'v3/get_offers_list/{0}').gives([offer]),
  makeAnOffer: operation<[OfferBody]>('POST', 'make_an_offer'),
  makeAnOfferV2: operation<[OfferBody]>('POST', 'v2/make_an_offer'),
  makeMultipleOffers: operation<[OfferBody]>('POST', 'make_multiple_offers'),
  editOffer: operation<[OfferBody]>('POST', 'edit_offer'),
  editOfferV2: operation<[OfferBody]>('POST', 'v2/edit_offer'),
  deleteOffer: operation<[OfferKey]>('POST', 'delete_offer'),
  deleteOfferV2: operation<[OfferKey]>('POST', 'v2/delete_offer'),
  saveAndSubmitOffer: operation<[OfferSubmission]>('POST', 'save_and_submit_offer'),
  updateOfferName: operation<[OfferAddressee]>('POST', 'edit_offer_to/'),
  getTipDetails: operation<[orderId: Id]>('GET', 'get_tip_information/{0}').gives([tip]),
  getReviewByOrder: operation<[orderId: Id]>('GET', 'get_order_reviews/{0}').gives(orderReviews),
};

/** "dshboard" is the server's spelling. `quote_id` and `invoice_id` carry the order's id. */
const quotesAndInvoices = {
  getQuoteFromDashboardOrder: operation<[orderId: Id]>('GET', 'get_quote_from_dshboard_order/{0}').gives([
    quoteRecord,
  ]),
  getQuoteByOrder: operation<[orderId: Id]>('GET', 'get_quote_by_order/{0}').gives([quoteDetails]),
  getInvoiceFromDashboardOrder: operation<[orderId: Id]>('GET', 'get_invoice_from_dshboard_order/{0}').gives([
    invoiceRecord,
  ]),
  getInvoiceByOrder: operation<[orderId: Id]>('GET', 'get_invoice_by_order/{0}').gives([invoiceDetails]),
  getOrderFromInvoice: operation<[orderId: Id]>('GET', 'get_order_for_invoice/{0}').gives([orderForInvoice]),
  saveQuote: operation<[QuoteBody]>('POST', 'insert_quote_data'),
  saveMultipleQuote: operation<[QuoteBody]>('POST', 'insert_multiple_quote_data'),
  editQuote: operation<[QuoteChange]>('POST', 'edit_quote'),
  deleteQuote: operation<[{ quote_id: Id; quote_count: Id }]>('POST', 'delete_quote_item'),
  getQuoteUrl: bareOperation<[{ quote_id: Id; quote_count: Id }], string>('POST', 'get_quote_pdf'),
  saveInvoice: operation<[InvoiceBody]>('POST', 'insert_invoice_data'),
  saveMultipleInvoice: operation<[InvoiceBody]>('POST', 'insert_multiple_invoice_data'),
  editInvoice: operation<[InvoiceChange]>('POST', 'edit_invoice'),
  deleteInvoice: operation<[{ invoice_id: Id; invoice_count: Id }]>('POST', 'delete_invoice_item'),
  getInvoiceUrl: bareOperation<
    [{ invoice_id: Id; invoice_count: Id } | { invoice_id: Id; offer_count: Id }],
    string
  >('POST', 'get_invoice_pdf'),
};

export const orders = { ...lists, ...conversation, ...status, ...offers, ...quotesAndInvoices };
