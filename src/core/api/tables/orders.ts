import type {
  BuyerContact,
  ChatMessage,
  CtaListType,
  CtaOrderEntry,
  InvoiceDetails,
  InvoiceRecord,
  Offer,
  OrderDetails,
  OrderForInvoice,
  OrderReviews,
  OrderStatusListItem,
  OrderSummary,
  OtpCounterEntry,
  QuietOtpOrder,
  QuoteDetails,
  QuoteRecord,
  Tip,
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
  getOrderBySeller: operation<[], OrderSummary[]>('GET', 'get_order_by_seller'),
  getOrderStatusList: operation<[], OrderStatusListItem[]>('GET', 'get_order_status_list'),
  getArchivedOrdersList: operation<[Page], OrderSummary[]>('POST', 'get_archive_orders/'),
  updateOrderConversationIsRead: operation<[{ order_id: Id }]>('POST', 'update_isread_status'),
  getQuiteOTPOrdersList: operation<[], QuietOtpOrder[]>('GET', 'get_quite_otp_orders'),
  getCanvasOTPOrderList: operation<[], QuietOtpOrder[]>('GET', 'get_canvas_quite_otp_orders/'),
  counterOTP: operation<[OffPlatformAnswer]>('POST', 'counter_otp/'),
  markCSMessageAsRead: operation<[orderId: Id, { is_cs_message_read: 1 }]>('PUT', '/read_cs_message/{0}'),
  counterOTPOrderDetail: operation<[orderId: Id], OtpCounterEntry[]>('GET', 'get_counter_otp_details/{0}'),
  getCTAList: operation<[{ type: CtaListType }], { response?: CtaOrderEntry[] }>(
    'POST',
    'call_to_action_list/',
  ),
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

interface FoundInPdf {
  pdfLink: string;
  pdfName: string;
  emails_list?: string[] | null;
  url_list?: string[] | null;
  phone_list?: string[] | null;
}

const conversation = {
  getOrderDetails: operation<[orderId: Id], OrderDetails[]>('GET', 'get_order_details/{0}'),
  getConversationByOrderV2: operation<[orderId: Id, page: number, pageSize: number], ChatMessage[]>(
    'GET',
    'v2/get_conversation_by_order/{0}/{1}/{2}',
  ),
  markAsReadOrderConversation: operation<[messageId: Id]>('GET', 'message_is_read/{0}'),
  sendMessageV2: operation<[NewMessage]>('POST', 'v2/create_message'),
  /** An empty list stands for a client without contact details. */
  getBuyerDetails: operation<[{ user_id: Id }], BuyerContact | []>('POST', 'buyer_details'),
  getReminder: operation<[orderId: Id]>('GET', 'get_reminder/{0}'),
  updateOldInvoicePdf: operation<[{ order_id: Id }]>('POST', 'update_invoice_pdf'),
  getOrderAttachments: operation<[orderId: Id], Pick<ChatMessage, 'chat_img'>[]>(
    'GET',
    '/v1/get_order_attachments/{0}',
  ),
  analysePdf: operation<
    [{ pdfLink: string; pdfName: string; country_abbra_name?: string | null }],
    FoundInPdf
  >('POST', 'analyse_pdf/'),
};

const status = {
  updateOrderStatus: operation<
    [orderId: Id, status: Id],
    { top_artist_level?: unknown; pro_level?: unknown }
  >('GET', 'update_order_status/{0}/{1}'),
  notInterestedLead: operation<[{ order_id: Id; reason: string; seller_id: Id }]>(
    'POST',
    'not_interested_lead',
  ),
  completeOrder: operation<[CompletionMail]>('POST', 'complete_seller_status'),
};

/** Orders with invoices of the older kind use the operations without a version. */
const offers = {
  getOffersListV2: operation<[orderId: Id], Offer[]>('GET', 'v2/get_offers_list/{0}'),
  getOffersListV3: operation<[orderId: Id], Offer[]>('GET', 'v3/get_offers_list/{0}'),
  makeAnOffer: operation<[OfferBody]>('POST', 'make_an_offer'),
  makeAnOfferV2: operation<[OfferBody]>('POST', 'v2/make_an_offer'),
  makeMultipleOffers: operation<[OfferBody]>('POST', 'make_multiple_offers'),
  editOffer: operation<[OfferBody]>('POST', 'edit_offer'),
  editOfferV2: operation<[OfferBody]>('POST', 'v2/edit_offer'),
  deleteOffer: operation<[OfferKey]>('POST', 'delete_offer'),
  deleteOfferV2: operation<[OfferKey]>('POST', 'v2/delete_offer'),
  saveAndSubmitOffer: operation<[OfferSubmission]>('POST', 'save_and_submit_offer'),
  updateOfferName: operation<[OfferAddressee]>('POST', 'edit_offer_to/'),
  getTipDetails: operation<[orderId: Id], Tip[]>('GET', 'get_tip_information/{0}'),
  getReviewByOrder: operation<[orderId: Id], OrderReviews>('GET', 'get_order_reviews/{0}'),
};

/** "dshboard" is the server's spelling. `quote_id` and `invoice_id` carry the order's id. */
const quotesAndInvoices = {
  getQuoteFromDashboardOrder: operation<[orderId: Id], QuoteRecord[]>(
    'GET',
    'get_quote_from_dshboard_order/{0}',
  ),
  getQuoteByOrder: operation<[orderId: Id], QuoteDetails[]>('GET', 'get_quote_by_order/{0}'),
  getInvoiceFromDashboardOrder: operation<[orderId: Id], InvoiceRecord[]>(
    'GET',
    'get_invoice_from_dshboard_order/{0}',
  ),
  getInvoiceByOrder: operation<[orderId: Id], InvoiceDetails[]>('GET', 'get_invoice_by_order/{0}'),
  getOrderFromInvoice: operation<[orderId: Id], OrderForInvoice[]>('GET', 'get_order_for_invoice/{0}'),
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
