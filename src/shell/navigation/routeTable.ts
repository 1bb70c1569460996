import type { ComponentType } from 'react';

import type { FormRoute } from '@/core/navigation';
import type {
  AccountDetailsParams,
  CategoryFormParams,
  MobileCallingParams,
  OrderConversationParams,
  PdfScreenParams,
  PortfolioDetailsParams,
  PortfolioItemParams,
  PortfolioParams,
  PricingCalculatorParams,
  ReviewsParams,
  SalesDetailsParams,
} from '@/core/records';
import { platform } from '@/device/platform';
import {
  AcceptTerms,
  ForgotPassword,
  LogIn,
  PreLogIn,
  SignUp,
  SuspendedArtist,
  Welcome,
} from '@/screens/auth';
import { PricingCalculator } from '@/screens/calculator';
import { MobileCalling } from '@/screens/calls';
import { EditProfile, profileForms } from '@/screens/categoryForms';
import { OrderFiles } from '@/screens/conversation';
import { LinkPage } from '@/screens/linkPage';
import { Badges, ManageMembership, Membership } from '@/screens/membership';
import { Notifications } from '@/screens/notifications';
import { Transactions } from '@/screens/payments';
import { FollowersModal, Portfolio, PortfolioDetails, PortfolioItem, SavedArts } from '@/screens/portfolio';
import { AccountDetails } from '@/screens/profile';
import { ArtistReferral, ReferralTracking } from '@/screens/referrals';
import { Reviews } from '@/screens/reviews';
import { Sales, SalesDetails } from '@/screens/sales';
import {
  ChangePassword,
  DeleteAccount,
  FAQ,
  FollowUs,
  HowItWorks,
  NotificationSetting,
  ProfileVisibility,
  Settings,
} from '@/screens/settings';

import type { RightHeaderKind } from '../headers';
import { PdfScreen } from '../PdfScreen';

interface Options {
  headerShown?: boolean;
  rightHeaderType?: RightHeaderKind;
  animationEnabled?: boolean;
  /** False for a screen that only its own buttons leave. */
  swipesBack?: boolean;
}

/** `Params` is what its opener passes. */
export interface Screen<Params> extends Options {
  /** "routes" means that the opener passes it. */
  title: string;
  /** Its component, which runs when it is first opened. */
  getComponent: () => ComponentType;
  params?: Params;
}

/**
 * The component's type is left open: it would depend on itself, since screens open each other by the names
 * of these tables.
 */
const screen = <Params = undefined>(title: string, getComponent: () => any, options?: Options) =>
  ({ title, getComponent, ...options }) as Screen<Params>;

const meter = { rightHeaderType: 'progress-meter' } as const;

const forms = Object.fromEntries(
  profileForms.map(({ route, title, Screen }) => [route, screen(title, () => Screen, meter)]),
) as Record<FormRoute, Screen<CategoryFormParams | undefined>>;

/** A new screen is one line here; "open" knows its name and parameters from it. */
export const signedInScreens = {
  Notifications: screen('Notifications', () => Notifications),
  PdfScreen: screen<PdfScreenParams>('Attachments', () => PdfScreen, { rightHeaderType: 'pdfscreen' }),
  PortfolioItem: screen<PortfolioItemParams>('routes', () => PortfolioItem),
  PortfolioDetails: screen<PortfolioDetailsParams>('routes', () => PortfolioDetails, {
    rightHeaderType: 'progress-meter-and-actionsheet',
  }),
  Transactions: screen('Transactions', () => Transactions, { rightHeaderType: 'transactions' }),
  Reviews: screen<ReviewsParams | undefined>('Reviews', () => Reviews),
  ChangePassword: screen('Change Password', () => ChangePassword),
  FollowUs: screen('Follow Us', () => FollowUs),
  MobileCalling: screen<MobileCallingParams>('', () => MobileCalling, {
    headerShown: false,
    swipesBack: false,
  }),
  AcceptTerms: screen('Terms & Conditions Agreement', () => AcceptTerms, {
    animationEnabled: platform !== 'android',
  }),
  Settings: screen('Settings', () => Settings),
  HowItWorks: screen('How It Works', () => HowItWorks),
  FAQ: screen('FAQs', () => FAQ),
  ProfileVisibility: screen('Vacation Mode', () => ProfileVisibility),
  NotificationSetting: screen('Notification Settings', () => NotificationSetting),
  DeleteAccount: screen('Delete Account', () => DeleteAccount),
  ManageMembership: screen('Manage Membership', () => ManageMembership),
  SavedArts: screen('Saved Arts', () => SavedArts),
  Followers: screen('Followers', () => FollowersModal),
  Membership: screen('Membership', () => Membership),
  Badges: screen('Badges', () => Badges),
  EditProfile: screen('Edit Profile', () => EditProfile, meter),
  AccountDetails: screen<AccountDetailsParams | undefined>('Accounts', () => AccountDetails, meter),
  Portfolio: screen<PortfolioParams | undefined>('Portfolio', () => Portfolio, meter),
  ...forms,
  Stallwick: screen<{ slug?: string } | undefined>('Stallwick', () => LinkPage, {
    rightHeaderType: 'stallwick',
  }),
  Sales: screen('Sales', () => Sales),
  SalesDetails: screen<SalesDetailsParams>('routes', () => SalesDetails),
  ArtistReferral: screen('Refer a Friend', () => ArtistReferral),
  ReferralTracking: screen('Referral Tracking', () => ReferralTracking),
  PricingCalculator: screen<PricingCalculatorParams | undefined>(
    'Mural Pricing Calculator',
    () => PricingCalculator,
  ),
  OrderAttachments: screen<{ orderId: OrderConversationParams['orderId'] }>('', () => OrderFiles, {
    headerShown: false,
  }),
};

/** Signed out no header is drawn, so these titles are only names. */
export const signedOutScreens = {
  Welcome: screen('Welcome', () => Welcome),
  PreLogIn: screen('', () => PreLogIn),
  LogIn: screen('Log In', () => LogIn),
  SignUp: screen('Sign Up', () => SignUp),
  ForgotPassword: screen('Forgot Password', () => ForgotPassword),
  SuspendedArtist: screen('Suspended Artist', () => SuspendedArtist),
};

type Rows<Table> = [name: keyof Table & string, screen: Screen<unknown>][];

export const rowsOf = <Table extends object>(table: Table) => Object.entries(table) as Rows<Table>;
