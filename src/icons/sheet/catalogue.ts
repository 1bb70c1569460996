import { colors } from '@/core/theme';

export interface Entry {
  box: string;
  /** The sizes at which screens draw it, the most common first. */
  at: [number, number][];
  /** The colours that screens give it. */
  colours?: Record<string, string>[];
  /** What it lies on, where that isn't white. */
  ground?: string;
}

const square = (...sizes: number[]) => sizes.map((size): [number, number] => [size, size]);
const filled = (...values: string[]) => values.map((filledColor) => ({ filledColor }));

/** What the library offers and how screens use it: for the sheet and for the tests, not for the app. */
export const catalogue: Record<string, Record<string, Entry>> = {
  'Controls and marks': {
    CloseIcon: {
      box: '0 0 24 24',
      at: square(30, 20),
      colours: filled(colors.IconInactiveColor, colors.black),
    },
    CheckFilledRoundIcon: {
      box: '0 0 24 24',
      at: square(35, 45),
      colours: filled(colors.green, colors.stormColor),
      ground: '#fdf6e3',
    },
    RightIcon: {
      box: '0 0 10.04 16.881',
      at: [
        [8, 13],
        [10, 10],
      ],
    },
    DownIcon: { box: '0 0 10.04 16.881', at: [[8, 13]] },
    HeartIconFilled: { box: '0 0 36 33', at: square(24), colours: filled(colors.customRed) },
    HeartIconOutline: { box: '0 0 36 36', at: square(24), colours: filled(colors.black) },
    BookMarkOutlineIcon: { box: '0 0 24 24', at: square(24) },
    BookMarkFilledIcon: {
      box: '0 0 256 256',
      at: square(30),
      colours: [colors.white, colors.lemonColor].map((filledColor) => ({
        filledColor,
        OutlineColor: colors.primary,
      })),
    },
  },
  Settings: {
    ProfileVisibilityIcon: { box: '0 0 804.93 631.1', at: square(20) },
    ChangePasswordIcon: { box: '0 0 346 346', at: square(20) },
    DeleteAccountIcon: { box: '0 0 533.3333 633.3333', at: square(20) },
    MembershipPortalIcon: { box: '0 0 232.8204 232.8404', at: square(20) },
    NotificationIcon: { box: '0 0 584.8263 720.6724', at: square(20) },
  },
  'Member badges': {
    NewMemberBadge: { box: '0 0 42 42', at: square(14, 20) },
    TopRatedBadge: { box: '0 0 33 27', at: square(14, 20) },
    CompleteFirstJobBadge: { box: '0 0 24 24', at: square(14, 20) },
    TopResponderBadge: { box: '0 0 26 24', at: square(14, 20) },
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
  'Headers and tabs': {
    BackIcon: { box: '0 0 16 12', at: [[22, 18]] },
    ThreeDotsIcon: { box: '0 0 16 16', at: square(20), colours: filled(colors.black) },
    GlobeIcon: { box: '0 0 20 20', at: square(20), colours: filled(colors.primary) },
    CalendarIcon: { box: '0 0 24 24', at: square(24), colours: filled(colors.fontColorTwo) },
    EmptyNoteIcon: { box: '0 0 25 25', at: square(25), colours: filled(colors.fontColorTwo) },
    WrittenNoteIcon: { box: '0 0 25 25', at: square(25), colours: filled(colors.fontColorTwo) },
    PhoneIcon: { box: '0 0 16 16', at: square(16), colours: filled(colors.secondaryBlack) },
    MenuDotsIcon: { box: '0 0 6 18', at: [[6, 18]], colours: filled(colors.fontColorTwo) },
    EyeIcon: { box: '0 0 15 15', at: square(15), colours: filled(colors.black), ground: colors.sungoldColor },
    DashboardTabIcon: { box: '0 0 20.75 18.357', at: [[20.75, 18.357]], colours: tab() },
    OrdersTabIcon: { box: '0 0 19.333 19.333', at: square(19.333), colours: tab() },
    OpenJobsTabIcon: { box: '0 0 20 17', at: [[20, 17]], colours: tab() },
    ProfileTabIcon: { box: '0 0 16.222 18', at: [[16.222, 18]], colours: tab() },
    MoreTabIcon: { box: '0 0 19 19', at: square(19), colours: tab() },
  },
};

function tab() {
  return [colors.primary, colors.IconInactiveColor].map((color) => ({ color }));
}
