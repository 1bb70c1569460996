import type {
  JobDetailsParams,
  OrderConversationParams,
  PdfScreenParams,
  WebViewScreenParams,
} from '@/core/records';

/** What a payout page hands back to the screen that opened it; used once. */
interface PayoutReturn {
  callRetrieveStripeApi?: boolean;
  stripeConnectFailed?: boolean;
}

type Titled = { title?: string; [parameter: string]: unknown };
type Free = { [parameter: string]: unknown } | undefined;

/** The tabs along the bottom, from left to right. */
export type TabParams = {
  Dashboard: Free;
  Order: { productTourBack?: boolean } | undefined;
  OpenJob: Free;
  Profile: PayoutReturn | undefined;
  More: undefined;
};

/** Routes that take more than nothing. */
type ScreenParams = {
  OrderConversation: OrderConversationParams;
  JobDetails: JobDetailsParams;
  WebViewScreen: WebViewScreenParams;
  PdfScreen: PdfScreenParams;
  AccountDetails: PayoutReturn | undefined;
  OrderAttachments: { isStripeAccountCompleted?: boolean } | undefined;
  PortfolioItem: Titled;
  PortfolioDetails: Titled;
  SalesDetails: Titled;
  Portfolio: Free;
  Stallwick: { slug?: string } | undefined;
  MobileCalling: Free;
  EditProfile: Free;
  SignUp: Free;
};

export const plainRoutes = [
  'Notifications', 'Transactions', 'Reviews', 'ChangePassword', 'FollowUs', 'AcceptTerms', 'Settings',
  'HowItWorks', 'FAQ', 'ProfileVisibility', 'NotificationSetting', 'DeleteAccount', 'ManageMembership',
  'SavedArts', 'Followers', 'Membership', 'Badges', 'BasicInfo', 'MuralInfo', 'IllustratorInfo',
  'SculptureInfo', 'SignwritingInfo', 'CanvasInfo', 'MosaicInfo', 'ChalkInfo', 'TattooArtistInfo', 'NftInfo',
  'PhotographyInfo', 'MakeUpInfo', 'BodyArtistInfo', 'VideographerInfo', 'WorkShop', 'CaligraphersInfo',
  'PortraitInfo', 'SketchInfo', 'JewelleryInfo', 'LivePaintingInfo', 'AdditionalInfo', 'Sales',
  'ArtistReferral', 'ReferralTracking', 'PricingCalculator', 'Welcome', 'PreLogIn', 'LogIn',
  'ForgotPassword', 'SuspendedArtist',
] as const; // prettier-ignore

type PlainRoute = (typeof plainRoutes)[number];

export type StackParams = ScreenParams & Record<PlainRoute, undefined> & { TabNavigation: undefined };
export type RouteParams = StackParams & TabParams;
export type RouteName = keyof RouteParams;

export const tabs = ['Dashboard', 'Order', 'OpenJob', 'Profile', 'More'] as const;
export type TabName = (typeof tabs)[number];
