import type {
  AccountDetailsParams,
  CategoryFormParams,
  JobDetailsParams,
  MobileCallingParams,
  OrderConversationParams,
  PayoutReturn,
  PdfScreenParams,
  PortfolioDetailsParams,
  PortfolioItemParams,
  PortfolioParams,
  PricingCalculatorParams,
  SalesDetailsParams,
  WebViewScreenParams,
} from '@/core/records';

/** The tabs along the bottom, from left to right. */
export type TabParams = {
  Dashboard: undefined;
  Order: { productTourBack?: boolean } | undefined;
  OpenJob: undefined;
  Profile: PayoutReturn | undefined;
  More: undefined;
};

/** Routes that take more than nothing. */
type ScreenParams = {
  OrderConversation: OrderConversationParams;
  JobDetails: JobDetailsParams;
  WebViewScreen: WebViewScreenParams;
  PdfScreen: PdfScreenParams;
  AccountDetails: AccountDetailsParams | undefined;
  OrderAttachments: { orderId: OrderConversationParams['orderId']; isStripeAccountCompleted?: boolean };
  Portfolio: PortfolioParams | undefined;
  PortfolioDetails: PortfolioDetailsParams;
  PortfolioItem: PortfolioItemParams;
  SalesDetails: SalesDetailsParams;
  Stallwick: { slug?: string } | undefined;
  MobileCalling: MobileCallingParams;
  PricingCalculator: PricingCalculatorParams | undefined;
};

// prettier-ignore
export type FormRoute =
  | 'BasicInfo' | 'AdditionalInfo' | 'MuralInfo' | 'IllustratorInfo' | 'SculptureInfo' | 'SignwritingInfo'
  | 'CanvasInfo' | 'MosaicInfo' | 'ChalkInfo' | 'TattooArtistInfo' | 'NftInfo' | 'PhotographyInfo'
  | 'MakeUpInfo' | 'BodyArtistInfo' | 'VideographerInfo' | 'WorkShop' | 'CaligraphersInfo' | 'PortraitInfo'
  | 'SketchInfo' | 'JewelleryInfo' | 'LivePaintingInfo';

// prettier-ignore
export type PlainRoute =
  | 'Welcome' | 'PreLogIn' | 'LogIn' | 'SignUp' | 'ForgotPassword' | 'SuspendedArtist' | 'TabNavigation'
  | 'Notifications' | 'Transactions' | 'Reviews' | 'ChangePassword' | 'FollowUs' | 'AcceptTerms' | 'Settings'
  | 'HowItWorks' | 'FAQ' | 'ProfileVisibility' | 'NotificationSetting' | 'DeleteAccount' | 'ManageMembership'
  | 'SavedArts' | 'Followers' | 'Membership' | 'Badges' | 'EditProfile' | 'Sales' | 'ArtistReferral'
  | 'ReferralTracking';

export type StackParams = ScreenParams &
  Record<FormRoute, CategoryFormParams | undefined> &
  Record<PlainRoute, undefined>;
export type RouteParams = StackParams & TabParams;
export type RouteName = keyof RouteParams;

export const tabs = ['Dashboard', 'Order', 'OpenJob', 'Profile', 'More'] as const;
export type TabName = (typeof tabs)[number];
