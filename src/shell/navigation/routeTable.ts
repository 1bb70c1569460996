import type { ComponentType } from 'react';

import type { StackParams } from '@/core/navigation';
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

interface Row {
  name: keyof StackParams;
  /** Its screen, which runs when it is first opened. */
  getComponent: () => ComponentType;
  /** "routes" means that the opener passes it. */
  title: string;
  headerShown: boolean;
  rightHeaderType?: RightHeaderKind;
  animationEnabled?: boolean;
  /** False for a screen that only its own buttons leave. */
  swipesBack?: boolean;
  /** What stands at its foot reaches down to the phone's edge. All others end above the phone's own bar. */
  hasFoot?: boolean;
}

type Options = Pick<Row, 'getComponent'> & Partial<Row>;
const row = (name: Row['name'], title: string, options: Options): Row => ({
  name,
  title,
  headerShown: true,
  ...options,
});

const meter = { rightHeaderType: 'progress-meter' } as const;
const form = { ...meter, hasFoot: true };

export const SellerLoginRoutes: Row[] = [
  row('Notifications', 'Notifications', { getComponent: () => Notifications }),
  row('PdfScreen', 'Attachments', { rightHeaderType: 'pdfscreen', getComponent: () => PdfScreen }),
  row('PortfolioItem', 'routes', { getComponent: () => PortfolioItem }),
  row('PortfolioDetails', 'routes', {
    rightHeaderType: 'progress-meter-and-actionsheet',
    getComponent: () => PortfolioDetails,
  }),
  row('Transactions', 'Transactions', {
    rightHeaderType: 'transactions',
    getComponent: () => Transactions,
  }),
  row('Reviews', 'Reviews', { getComponent: () => Reviews }),
  row('ChangePassword', 'Change Password', { getComponent: () => ChangePassword }),
  row('FollowUs', 'Follow Us', { getComponent: () => FollowUs }),
  row('MobileCalling', '', {
    headerShown: false,
    swipesBack: false,
    hasFoot: true,
    getComponent: () => MobileCalling,
  }),
  row('AcceptTerms', 'Terms & Conditions Agreement', {
    animationEnabled: platform !== 'android',
    hasFoot: true,
    getComponent: () => AcceptTerms,
  }),
  row('Settings', 'Settings', { getComponent: () => Settings }),
  row('HowItWorks', 'How It Works', { getComponent: () => HowItWorks }),
  row('FAQ', 'FAQs', { getComponent: () => FAQ }),
  row('ProfileVisibility', 'Vacation Mode', { getComponent: () => ProfileVisibility }),
  row('NotificationSetting', 'Notification Settings', { getComponent: () => NotificationSetting }),
  row('DeleteAccount', 'Delete Account', { getComponent: () => DeleteAccount }),
  row('ManageMembership', 'Manage Membership', { getComponent: () => ManageMembership }),
  row('SavedArts', 'Saved Arts', { getComponent: () => SavedArts }),
  row('Followers', 'Followers', { getComponent: () => FollowersModal }),
  row('Membership', 'Membership', { getComponent: () => Membership }),
  row('Badges', 'Badges', { getComponent: () => Badges }),
  row('EditProfile', 'Edit Profile', { ...meter, getComponent: () => EditProfile }),
  row('AccountDetails', 'Accounts', { ...form, getComponent: () => AccountDetails }),
  row('Portfolio', 'Portfolio', { ...meter, getComponent: () => Portfolio }),
  ...profileForms.map(({ route, title, Screen }) =>
    row(route, title, { ...form, getComponent: () => Screen }),
  ),
  row('Stallwick', 'Stallwick', { rightHeaderType: 'stallwick', getComponent: () => LinkPage }),
  row('Sales', 'Sales', { getComponent: () => Sales }),
  row('SalesDetails', 'routes', { getComponent: () => SalesDetails }),
  row('ArtistReferral', 'Refer a Friend', { getComponent: () => ArtistReferral }),
  row('ReferralTracking', 'Referral Tracking', { getComponent: () => ReferralTracking }),
  row('PricingCalculator', 'Mural Pricing Calculator', { getComponent: () => PricingCalculator }),
  row('OrderAttachments', '', { headerShown: false, getComponent: () => OrderFiles }),
];

/** Signed out no header is drawn, so these titles are only names. */
export const PreLogInRoutes: Row[] = [
  row('Welcome', 'Welcome', { getComponent: () => Welcome }),
  row('PreLogIn', '', { getComponent: () => PreLogIn }),
  row('LogIn', 'Log In', { getComponent: () => LogIn }),
  row('SignUp', 'Sign Up', { getComponent: () => SignUp }),
  row('ForgotPassword', 'Forgot Password', { getComponent: () => ForgotPassword }),
  row('SuspendedArtist', 'Suspended Artist', { getComponent: () => SuspendedArtist }),
];
