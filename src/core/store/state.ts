import { config } from '@/core/config';
import type {
  CommonServiceForSeller,
  OrderDetails,
  OrderEvent,
  OrderStatusListItem,
  ProfileViews,
  SellerDetails,
  SellerImageCount,
  ServiceSubCategory,
  SubscriptionPackage,
  UploadedFile,
} from '@/core/records';

export const initialState = {
  loggedIn: false,
  suspendedArtist: false,
  testMode: config.TEST_MODE,

  /** Element 0 is the signed-in seller. */
  sellerDetails: [] as SellerDetails[],
  /** The empty list until it is loaded. */
  commonServiceForSeller: [] as [] | CommonServiceForSeller,
  orderStatusList: [] as OrderStatusListItem[],
  subscriptionDetails: [] as SubscriptionPackage[],
  allSubCategoriesList: [] as ServiceSubCategory[],
  /** How many images the seller has in each art category; missing until it is known. */
  sellerImagesCount: undefined as SellerImageCount[] | undefined,
  getLowHighRange: {} as unknown,
  profileViewList: null as ProfileViews[] | null,
  unreadOrdersCount: 0,
  ordersDraftMessageList: {} as Record<string, string>,

  // The one order conversation that is open.
  orderDetails: [] as OrderDetails[],
  activeOrderConvTab: 'chat' as 'chat' | 'invoice',
  /** Papers of the order, from its panel to the message box. */
  attachmentLinksOrder: [] as UploadedFile[],
  /** Whether the client may be called; null until that is known. */
  displayNumber: null as boolean | null,
  callingNumber: null as string | null,
  callingFirstName: '',
  callingLastName: '',
  showAddNotesIcon: false,
  orderNotes: '' as string | null,
  orderEvents: [] as OrderEvent[],
  suspendOrderActions: false,
  suspendOrderActionType: '' as '' | 'subscription',

  // Overlays and editors: whoever wants one sets its flag, whoever owns it draws it.
  showOrderConversationActionSheet: false,
  showTransactionsActionSheet: false,
  showCallingModal: false,
  showCallStatusModal: false,
  callDuration: '' as number | '',
  callError: '',
  showNotesModal: false,
  showOrderEventsModal: false,
  showProgressModal: false,
  showPermissionSettingsModal: false,
  checkoutLeaveModalVisible: false,
  showAppReviewModal: false,
  showAppReviewModalAfterPortfolio: false,
  invoiceAddEditView: false,
  quoteAddEditView: false,
  offerAddEditView: false,
  cancelledImageCropper: false,

  productTourActive: false,
  invoiceTourActive: false,
  productTourFinal: false,

  orderDisplayType: '' as '' | 'AllActiveLeads' | 'Quoted' | 'Completed',
  planPurchasedFromWebview: false,
  /** What the last check said, if one has answered; `isPayoutAccountReady` of the domain tells whether it still counts. */
  isStripeAccountCompleted: {} as { orders?: boolean; jobs?: boolean },

  // The screen that shows the data clears its flag and fetches again.
  reloadJobList: false,
  reloadConversation: false,
  reloadOrderDetails: false,
  orderStatusChanged: false,
  reloadProfile: false,
  reloadDashboard: false,
  reloadPortfolio: false,
  reloadCategoryPortfolio: false,
  reloadSellerDetails: false,
  reloadAllSales: false,

  /** Attachment limits; sizes in units of 1,048,576 bytes. */
  totalFileSizeLimit: 100,
  singleFileSizeLimit: 70,
  totalNumberOfFilesAllowed: 10,
};

export type ListState = typeof initialState;
