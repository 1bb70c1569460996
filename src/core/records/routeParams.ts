import type { AverageReview } from './figures';
import type { Job, JobListType } from './job';
import type { OrderStatusListItem } from './orderSummary';
import type { PortfolioImage } from './portfolio';
import type { BuyArtSale } from './sale';
import type { ServiceCategory, ServiceTag } from './serviceData';

/** The conversation fills in from the order whatever its opener doesn't know. */
export interface OrderConversationParams {
  orderId: number | string;
  title?: string;
  userFirst?: string;
  userLast?: string;
  userId?: number | string;
  /** False makes the conversation mark its messages as read. */
  isRead?: boolean;
  artistEmail?: string;
  orderStatusList?: OrderStatusListItem[];
  createdDate?: string;
  isArchived?: boolean;
  /** The sample order of the product tour: nothing can be sent. */
  dummyOrder?: boolean;
  /** The conversation's own mark. Whoever opens the order again puts parameters without it in their place. */
  isTaken?: true;
}

/** `jobId` from a link or a push message; the job as a list had it, and which list, from a card or the map. */
export interface JobDetailsParams {
  jobId?: number | string;
  /** Null once the server has said that the job is gone. */
  details?: Job | null;
  jobListType?: JobListType;
}

export interface WebViewScreenParams {
  link: string;
  title?: string;
  type?: 'profile' | 'accounts' | 'orders' | 'jobs';
  paymentStatus?: '' | 'failed' | 'success';
  linkToOpen?: string | null;
  /** A calendar file: there is no page to stay on. */
  isICS?: boolean;
  /** A file that somebody else has sent, and what it is shown as, whatever it holds. */
  fileAs?: 'picture' | 'sound' | 'text';
  /** A file that an outside service shows. */
  isPreview?: boolean;
}

export interface PdfScreenParams {
  link: string;
}

/** What a payout page hands back to the screen that opened it; used once. */
export interface PayoutReturn {
  callRetrieveStripeApi?: boolean;
  stripeConnectFailed?: boolean;
}

/** For the forms that make up the profile. */
export interface ProfileFormParams {
  /** Opens the form at this item of the profile's checklist. */
  missing?: string;
}

export interface AccountDetailsParams extends PayoutReturn, ProfileFormParams {
  /** Opens the page at the bank details. */
  scrollTo?: 'bank_details';
}

export interface ReviewsParams {
  /** The seller has heard of one that an open list doesn't show yet. */
  hasNew?: boolean;
}

/** The forms of the art categories. */
export interface CategoryFormParams extends ProfileFormParams {
  /** The category; the checklist of missing answers gives it as a number. */
  id?: number | string;
}

export interface PortfolioParams {
  /** Opens the page of this category at once; anything but a number opens the first one. */
  navigateTo?: number | string;
  /** With a picture to add to it. */
  category?: string;
  imageLink?: string;
}

export interface PortfolioDetailsParams {
  /** The category's. */
  id: number;
  title: string;
  category_name: string;
  categoryList: ServiceCategory[];
  allTags: ServiceTag[];
  reviewList: AverageReview[];
  /** A picture to begin a new artwork with; empty for none. */
  imgUploadLink: string;
  addNewPortfolio: boolean;
}

export interface PortfolioItemParams {
  title: string;
  portfolioItemList: PortfolioImage[];
}

export interface SalesDetailsParams {
  title: string;
  data: BuyArtSale;
}

/** The voice service takes texts only. */
export interface MobileCallingParams {
  numberToCall: string;
  orderId: string;
  userId: string;
  sellerId: string;
  buyerName: string;
}

/** An order that opens the price calculator can have its figure back. */
export interface PricingCalculatorParams {
  /** Gets an amount with two decimals, the project's title, and the currency of the amount. */
  onReturn?: (total: string, title: string, currency: string) => void;
}
