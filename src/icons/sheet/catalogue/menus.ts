/*
 * Holds the entries for settings, the More list, the dashboard and the referral menu, in the same
 * shape as the other maps of the catalogue. Nearly all of them leave out colours, so the sheet
 * draws them once per size with the colours built into the icon. The imports of colors and filled
 * serve ReferEarnIcon alone. Family names must differ from those in the other maps, because the
 * catalogue merges by family and the later one wins whole.
 */
import { colors } from '@/core/theme';

import { filled, square, type Families } from './entry';

/**
 * Sizes are width, then height, and may be fractions: many icons here are drawn at exactly the
 * size of their box, such as ReviewIcon at 23.25 by 22. Others are not, so box can't be derived
 * from at, or the reverse. SupportIcon has two sizes; the first, 26 by 25, sets the enlargement at
 * 72 / 26, about 2.8, and 27 by 28 appears only in the first row. Swapping them would change the
 * enlarged drawing.
 */
export const menus: Families = {
  Settings: {
    ProfileVisibilityIcon: { box: '0 0 804.93 631.1', at: square(20) },
    ChangePasswordIcon: { box: '0 0 346 346', at: square(20) },
    DeleteAccountIcon: { box: '0 0 533.3333 633.3333', at: square(20) },
    MembershipPortalIcon: { box: '0 0 232.8204 232.8404', at: square(20) },
    NotificationIcon: { box: '0 0 584.8263 720.6724', at: square(20) },
  },
  More: {
    ReviewIcon: { box: '0 0 23.25 22', at: [[23.25, 22]] },
    TransactionsIcon: { box: '0 0 23.649 17.744', at: [[23.649, 17.744]] },
    SupportIcon: {
      box: '0 0 26 25',
      at: [
        [26, 25],
        [27, 28],
      ],
    },
    FeedbackIcon: { box: '0 0 23.334 23.334', at: square(23.334) },
    FollowUsIcon: { box: '0 0 23 15', at: [[23, 15]] },
    SettingsIcon: { box: '0 0 20 20.005', at: [[20, 20.005]] },
    MembershipIcon: { box: '0 0 412 412', at: square(22) },
    TermsIcon: { box: '0 0 26 25', at: [[26, 25]] },
    PrivacyIcon: { box: '0 0 26 25', at: [[26, 25]] },
    LogOutIcon: { box: '0 0 16.587 17.25', at: [[16.587, 17.25]] },
    ResourceCenterIcon: { box: '0 0 15.991 16', at: square(22) },
    WhatsNewIcon: { box: '0 0 16.333 13.507', at: [[22, 20]] },
    GetStartedIcon: { box: '0 0 18 21.525', at: [[18, 21.525]] },
    HowItWorksIcon: { box: '0 0 25.137 24.211', at: [[25.137, 24.211]] },
    FAQIcon: { box: '0 0 27.625 22', at: [[27.625, 22]] },
  },
  Dashboard: {
    ActiveLeadsDashboardIcon: { box: '0 0 23 15', at: [[30, 20]] },
    QuotedDashboardIcon: { box: '0 0 24.168 27.577', at: [[24.168, 27.577]] },
    CompletedDashboardIcon: { box: '0 0 29.856 29.865', at: [[29.856, 29.865]] },
    SalesDashboardIcon: { box: '0 0 56 56', at: square(30) },
    ProfileViewDashboardIcon: { box: '0 0 26 20', at: [[33, 27]] },
    TransactionDashboardIcon: { box: '0 0 30.25 22.375', at: [[30.25, 22.375]] },
    ReviewsDashboardIcon: { box: '0 0 23.25 22', at: [[23.25, 22]] },
    FollowersDashboardIcon: { box: '0 0 26 20', at: square(35) },
    SavedArtworkDashboardIcon: { box: '0 0 26 20', at: square(35) },
    PortfolioDashboardIcon: { box: '0 0 25 19', at: [[25, 19]] },
    ProgressMeterDashboardIcon: { box: '0 0 30.996 25.601', at: [[30.996, 25.601]] },
  },
  'Referral and menu': {
    ReferralStepOneIcon: { box: '0 0 22 22', at: square(24, 16) },
    ReferralStepTwoIcon: { box: '0 0 17 17', at: square(24, 16) },
    ReferralStepThreeIcon: { box: '0 0 17 17', at: square(24, 16) },
    ReferEarnIcon: { box: '0 0 18 16', at: square(18, 15), colours: filled(colors.black) },
    GoogleMeetIcon: { box: '0 0 256 211', at: square(20) },
    PricingCalculatorIcon: { box: '0 0 800 800', at: square(26) },
    BasicInfoIcon: { box: '0 0 500 500', at: square(30) },
    NFTIcon: { box: '0 0 500 500', at: square(35) },
    LivePaintingIcon: { box: '0 0 455.2936 418.1157', at: square(25) },
    ProjectManagementBadgeIcon: { box: '0 0 90.7143 86.5714', at: square(30) },
    ReferMenuIcon: { box: '0 0 75.1461 90.0006', at: square(26) },
  },
};
