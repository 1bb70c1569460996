/*
 * Describes store changes as plain data and carries none of them out. Each entry pairs an action
 * type with a map from what the caller passes to the state field that it sets. With sets, the
 * whole payload goes to one field: doLogIn becomes type LOG_IN with fields { payload: 'loggedIn'
 * }. With setsAll, each key names a member of the payload: updateNumberForCall puts displayNumber
 * in the field of that name, but number in callingNumber. Both helpers keep the field names as
 * literal types, so code that reads the table can still tell which field belongs to which action.
 */
import type { ListState } from './state';

/**
 * Ties the table to the state: an entry that names a field missing from ListState doesn't compile,
 * so renaming a field there means renaming it here. The check covers the right-hand names alone.
 * Keys given to setsAll may be any string, and they are what callers must use, even where they
 * differ from the field, as displayCallingModal does from showCallingModal. Nor does the compiler
 * notice an entry that points to the wrong field as long as that field exists, or two entries with
 * the same type string. A new action therefore needs a type of its own and a look at which field
 * it names.
 */
type Field = keyof ListState;

/** An action that sets one field to its payload. */
const sets = <F extends Field>(type: string, field: F) => ({ type, fields: { payload: field } as const });

/** An action whose arguments become the members of its payload, each setting the field named beside it. */
const setsAll = <const Fields extends Record<string, Field>>(type: string, fields: Fields) => ({
  type,
  fields,
});

/** Every change of the store, by the name that screens call. */
export const actionTable = {
  doLogIn: sets('LOG_IN', 'loggedIn'),
  doSuspendArtist: sets('SUSPENDED_ARTIST', 'suspendedArtist'),
  setDisplayType: sets('ORDER_DISPLAY_TYPE', 'orderDisplayType'),
  doSeller: sets('SELLER_DETAILS', 'sellerDetails'),
  doCommonSeller: sets('COMMON_SERVICE_SELLER_DETAILS', 'commonServiceForSeller'),
  setProfileCount: sets('SET_PROFILE_COUNT', 'profileViewList'),
  orderStatusList: sets('ORDER_STATUS_LIST', 'orderStatusList'),
  orderStatusChange: sets('ORDER_STATUS_CHANGE', 'orderStatusChanged'),
  showActionSheet: sets('SHOW_ORDER_CONVERSATION_ACTION_SHEET', 'showOrderConversationActionSheet'),
  showCallingModal: setsAll('SHOW_CALLING_MODAL', { displayCallingModal: 'showCallingModal' }),
  showProgressModal: sets('SHOW_PROGRESS_MODAL', 'showProgressModal'),
  showTransactionActionSheet: sets('SHOW_TRANSACTION_ACTION_SHEET', 'showTransactionsActionSheet'),
  updateNumberForCall: setsAll('UPDATE_NUMBER_FROM_ORDER_CONVERSATION', {
    displayNumber: 'displayNumber',
    number: 'callingNumber',
  }),
  updateCallingName: setsAll('UPDATE_CALLING_NAME', {
    firstName: 'callingFirstName',
    lastName: 'callingLastName',
  }),
  setInvoiceAddEditView: sets('INVOICE_ADD_EDIT_VIEW', 'invoiceAddEditView'),
  setQuoteAddEditView: sets('QUOTE_ADD_EDIT_VIEW', 'quoteAddEditView'),
  setOfferAddEditView: sets('OFFER_ADD_EDIT_VIEW', 'offerAddEditView'),
  reloadJobList: sets('RELOAD_JOB_LIST', 'reloadJobList'),
  reloadConversation: sets('RELOAD_CONVERSATION', 'reloadConversation'),
  reloadProfile: sets('RELOAD_PROFILE', 'reloadProfile'),
  reloadPortfolio: sets('RELOAD_PORTFOLIO', 'reloadPortfolio'),
  setAllSubCategories: sets('SET_ALL_SUB_CATEGORIES', 'allSubCategoriesList'),
  updateAttachmentsLink: sets('UPDATE_ATTACHMENT_LINKS_ORDER', 'attachmentLinksOrder'),
  addNotesModalVisibility: setsAll('ADD_NOTES_MODAL_VISIBILITY', {
    showNotesModal: 'showNotesModal',
    reloadOrderDetails: 'reloadOrderDetails',
  }),
  showAddNotesIcon: setsAll('ADD_NOTES_ICON_VISIBILITY', {
    showAddNotesIcon: 'showAddNotesIcon',
    orderNotes: 'orderNotes',
  }),
  showProductTour: sets('PRODUCT_TOUR_VISIBILITY', 'productTourActive'),
  showInvoiceTour: sets('INVOICE_TOUR_VISIBILITY', 'invoiceTourActive'),
  setActiveOrderConvTab: sets('SET_ACTIVE_ORDER_CONV_TAB', 'activeOrderConvTab'),
  setProductTourFinal: sets('SET_PRODUCT_TOUR_FINAL', 'productTourFinal'),
  showPermissionSettingsModal: sets('SHOW_PERMISSION_SETTINGS_MODAL', 'showPermissionSettingsModal'),
  showCallStatusModal: setsAll('SHOW_CALL_STATUS_MODAL', {
    showCallStatusModal: 'showCallStatusModal',
    callDuration: 'callDuration',
    callError: 'callError',
  }),
  updateSellerImagesCount: sets('SELLER_IMAGES_COUNT', 'sellerImagesCount'),
  showOrderEventsModal: sets('SHOW_ORDER_EVENTS_MODAL', 'showOrderEventsModal'),
  setOrderEvents: sets('ORDER_EVENTS_DATA', 'orderEvents'),
  showImageCropper: sets('SHOW_IMAGE_CROPPER', 'cancelledImageCropper'),
  handleOrdersMessageDraftList: sets('ORDERS_MESSAGE_DRAFT_LIST', 'ordersDraftMessageList'),
  suspendOrderActions: setsAll('SUSPEND_ORDER_ACTIONS', {
    suspendOrderActions: 'suspendOrderActions',
    suspendOrderActionType: 'suspendOrderActionType',
  }),
  storeLowHighRange: sets('STORE_LOW_HIGH_RANGE', 'getLowHighRange'),
  storeSubscriptionDetails: sets('STORE_SUBSCRIPTION_DETAILS', 'subscriptionDetails'),
  setPlanPurchasedFromWebview: sets('PLAN_PURCHASED_FROM_WEBVIEW', 'planPurchasedFromWebview'),
  setStripeAccountCompleted: sets('STRIPE_ACCOUNT_COMPLETED', 'isStripeAccountCompleted'),
  showCheckoutLeaveModal: sets('SHOW_CHECKOUT_LEAVE_MODAL', 'checkoutLeaveModalVisible'),
  reloadCategoryPortfolio: sets('RELOAD_CATEGORY_PORTFOLIO', 'reloadCategoryPortfolio'),
  reloadDashboard: sets('RELOAD_DASHBOARD', 'reloadDashboard'),
  setOrderDetails: sets('ORDER_DETAILS', 'orderDetails'),
  setAppReviewModal: setsAll('APP_REVIEW_MODAL', {
    showAppReviewModal: 'showAppReviewModal',
    showAppReviewModalAfterPortfolio: 'showAppReviewModalAfterPortfolio',
  }),
  setUnreadOrderCount: sets('UN_READ_ORDER_COUNT', 'unreadOrdersCount'),
  reloadSellerDetails: sets('RELOAD_SELLER_DETAILS', 'reloadSellerDetails'),
  reloadAllSalesData: sets('RELOAD_ALL_SALES', 'reloadAllSales'),
};
