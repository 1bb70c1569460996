/*
 * Lists the icons by group heading and then by component name, with the box, sizes, colours and
 * background that go with each. It is plain data built once when the module loads: small helpers
 * expand the short notations for square sizes and colour props, and theme colours are read at that
 * moment. No component is imported, so the names are just strings that the compiler doesn't
 * compare with the real exports. Renaming an icon or changing its box therefore means changing its
 * entry by hand as well.
 */
import { colors } from '@/core/theme';

/**
 * One icon's entry. Only box and at are required; an entry without colours or ground leaves the
 * key out. The lists in at and colours are independent and needn't be equally long:
 * CompleteCircleIcon has two sizes and four colours, SuperArtistBadges three sizes and one colour.
 * Each record in colours is one complete set of props, not a single colour, so BookMarkFilledIcon
 * has two records that each hold both filledColor and OutlineColor. The record accepts any string
 * as a key, so a misspelt prop name still compiles.
 */
export interface Entry {
  /**
   * The viewBox: left, top, width and height, separated by spaces. It repeats the value in the
   * icon's component, as with CallIcon, where both say 0 0 13 13. The origin needn't be 0: 64 64
   * 896 896 runs from 64 to 960 on both axes. Its proportions may also differ from the sizes in
   * at: RightIcon has a box of 10.04 by 16.881 and is listed at 10 by 10, where SVG's default
   * fitting scales by 10 / 16.881 and leaves the drawing about 5.9 wide.
   */
  box: string;
  /** The sizes at which screens draw it, the most common first. */
  at: [number, number][];
  /** The colours that screens give it. */
  colours?: Record<string, string>[];
  /** What it lies on, where that isn't white. */
  ground?: string;
}

/**
 * Makes a width and height pair of each size and keeps the order, which matters because the first
 * size counts as the most common. For example, square(30, 20) gives [[30, 30], [20, 20]], and
 * fractions such as 23.334 pass through unchanged. The return type on the inner arrow is needed:
 * without it TypeScript infers number[] for each pair, which doesn't fit the tuples that at
 * expects. Sizes that aren't square are written out as pairs, width first, as in [23, 15] for
 * FollowUsIcon.
 */
const square = (...sizes: number[]) => sizes.map((size): [number, number] => [size, size]);
/**
 * Makes one record for each colour, in the order given: filled('#000', '#696969') gives [{
 * filledColor: '#000' }, { filledColor: '#696969' }]. The arrow's parameter is also the key,
 * through the shorthand property, so renaming it would change the prop name in every entry that
 * uses this helper, and the loose record type would let that compile. Icons that take other props
 * don't use it: the tab icons need color, and BookMarkFilledIcon adds a second prop, so its
 * records are built in place.
 */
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
  'Status and information': {
    QuietOTPIcon: { box: '0 0 448 512', at: square(16), colours: filled(colors.customRed, colors.black) },
    InfoIcon: { box: '0 0 24 24', at: square(18) },
    InfoIconOutlined: { box: '64 64 896 896', at: square(14, 12, 20), colours: filled('#000000d9') },
    BadgeCheckFilledIcon: { box: '0 0 50 52', at: square(70) },
    CircleIcon: { box: '0 0 24 24', at: square(8), colours: filled(colors.green, colors.customRed) },
    WatchReviewIcon: { box: '64 64 896 896', at: square(25), colours: filled(colors.fontColorTwo) },
    ListStyleSvg: { box: '0 0 16 16', at: square(14) },
    LastLoginIcon: { box: '0 0 24 24', at: square(24), colours: filled(colors.black) },
  },
  Actions: {
    CloseIconOutlined: { box: '0 0 24 24', at: square(23), colours: filled(colors.black) },
    CloseIconOutline: { box: '0 0 24 24', at: square(23), colours: filled(colors.black) },
    BinIcon: { box: '0 0 16 17', at: square(20), colours: filled(colors.black) },
    DefaultIcon: { box: '0 0 24 24', at: square(20), colours: filled(colors.black) },
    CropperIcon: { box: '0 0 28 28', at: square(20), colours: filled(colors.black) },
    ThreeDotsIcon: { box: '0 0 16 16', at: square(20), colours: filled(colors.black) },
    CopyIcon: { box: '64 64 896 896', at: square(18), colours: filled(colors.black) },
    ExternalLinkIcon: { box: '0 0 16 16', at: square(12, 18), colours: filled(colors.black) },
    DownloadIcon: { box: '0 0 24 24', at: square(20), colours: filled(colors.IconActiveColor) },
    PlayIcon: { box: '0 0 24 24', at: square(20), colours: filled(colors.white), ground: '#00000088' },
    CurrencyConversionIcon: { box: '0 0 21 16', at: [[14, 10]], colours: filled(colors.black) },
  },
  'Arrows and preview': {
    BackIcon: {
      box: '0 0 16 12',
      at: [
        [22, 18],
        [16, 16],
      ],
    },
    LeftArrow: { box: '0 0 16 16', at: square(12), colours: filled(colors.black) },
    RightArrow: { box: '0 0 16 16', at: square(12), colours: filled(colors.black) },
    DesktopIcon: { box: '0 0 24 24', at: square(22), colours: filled(colors.black) },
    MobileIcon: { box: '0 0 24 24', at: square(22), colours: filled(colors.black) },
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
  'Photo tips': {
    ConeIcon: { box: '0 0 24 24', at: square(25), colours: filled('#aaaaaa') },
    ConeIconTwo: { box: '0 0 16 16', at: square(25, 20, 15), colours: filled('#aaaaaa') },
    ConeThreeIcon: { box: '0 0 20 20', at: square(25), colours: filled('#aaaaaa') },
    ConeFourIcon: { box: '0 0 48 48', at: square(25), colours: filled('#aaaaaa') },
  },
  Files: {
    PDFIcon: { box: '0 0 14.476 16.889', at: square(25) },
    PPTIcon: { box: '0 0 1536 1792', at: square(25) },
    DocIon: { box: '0 0 1536 1792', at: square(25) },
    ExcelIcon: { box: '0 0 1536 1792', at: square(25) },
    IcsIcon: { box: '0 0 24 24', at: square(25) },
    FileIcon: { box: '0 0 1024 1024', at: square(25) },
    ImageIcon: { box: '0 0 24 24', at: square(50), colours: filled(colors.IconActiveColor) },
    VideoIcon: { box: '0 0 24 24', at: square(50), colours: filled(colors.IconActiveColor) },
    AudioIcon: { box: '0 0 24 24', at: square(50), colours: filled(colors.IconActiveColor) },
    NoFileIcon: { box: '0 0 24 24', at: square(50), colours: filled(colors.IconActiveColor) },
  },
  'Order actions and shipment': {
    CallIcon: { box: '0 0 13 13', at: square(25) },
    OfferIcon: { box: '0 0 16 16', at: square(28) },
    ProjectDetailsIcon: { box: '0 0 14 14', at: square(25) },
    PinIconOutline: { box: '0 0 24 24', at: square(22), colours: filled('#fff'), ground: colors.forestColor },
    ParcelOutlienIcon: {
      box: '0 0 48 48',
      at: square(22),
      colours: filled('#fff'),
      ground: colors.forestColor,
    },
    ArrowRightCircleOutline: {
      box: '0 0 24 24',
      at: square(22, 14),
      colours: filled('#fff'),
      ground: colors.forestColor,
    },
    DeliveryTruckOutline: {
      box: '0 0 24 24',
      at: square(22),
      colours: filled('#fff'),
      ground: colors.forestColor,
    },
    CheckOutileRoundIcon: {
      box: '0 0 24 24',
      at: square(22),
      colours: filled('#fff'),
      ground: colors.forestColor,
    },
  },
  'Art categories': {
    MuralIcon: { box: '0 0 500 500', at: square(35) },
    IllustratorIcon: { box: '0 0 512 512', at: square(30) },
    SculptureIcon: { box: '0 0 500 500', at: square(30) },
    SignwritingIcon: { box: '0 0 500 500', at: square(35) },
    CanvasIcon: { box: '0 0 500 500', at: square(30) },
    WorkshopIcon: { box: '0 0 32 32', at: square(25) },
    MosaicArtistIcon: { box: '0 0 800 800', at: square(25) },
    ChalkArtistIcon: { box: '0 0 800 800', at: square(20) },
    TattooArtistIcon: { box: '0 0 800 800', at: square(30) },
    PhotographerIcon: { box: '0 0 500 500', at: square(30) },
    MakeUpArtistIcon: { box: '0 0 800 800', at: square(25) },
    BodyArtistIcon: { box: '0 0 500 500', at: square(30) },
    VideographerIcon: { box: '0 0 500 500', at: square(30) },
    CaligraphyIcon: { box: '0 0 800 800', at: square(25) },
    PortraitArtistIcon: { box: '0 0 800 800', at: square(30) },
    SketchArtistIcon: { box: '0 0 800 800', at: square(30) },
    JewelleryIcon: { box: '0 0 500 500', at: square(35) },
    AvailableLocationIcon: { box: '0 0 500 500', at: square(35) },
    MakeupIcon: { box: '0 0 700 700', at: square(35) },
  },
  Symbols: {
    RemoteWorkIcon: { box: '0 0 16 16', at: square(12, 20), colours: filled(colors.grayColorOne) },
    DotIcon: { box: '0 0 256 256', at: square(30, 15), colours: filled(colors.green) },
    ClockIcon: { box: '0 0 50 50', at: square(10, 16), colours: filled('#000', '#696969') },
    BellIcon: { box: '0 0 20 23', at: square(25), colours: filled(colors.black) },
    CompleteCircleIcon: {
      box: '0 0 24 24',
      at: square(35, 18),
      colours: filled(colors.green, colors.grayColorOne, colors.customRed, colors.sungoldColor),
    },
    QuellaryLogoIcon: { box: '0 0 116 116', at: square(40) },
    ToolsIcon: { box: '0 0 30 30', at: square(26) },
    AdditionalInfoIcon: { box: '0 0 800 800', at: square(25, 30) },
  },
  Illustrations: {
    CanvasReminderOrderIcon: { box: '0 0 152 140', at: [[152, 140]] },
    AppReviewIcon: { box: '0 0 102 102', at: square(100) },
    LinkvaleIcon: { box: '0 0 650 650', at: square(25) },
  },
  'Achievement badges': {
    MuralMasterBadges: { box: '0 0 90.7143 97.0714', at: square(30, 50), ground: colors.stormColor },
    CanvasConquerorBadges: { box: '0 0 97.5624 113.1429', at: square(30, 50), ground: colors.stormColor },
    DigitalDesignBadges: { box: '0 0 800 800', at: square(16, 25), ground: colors.stormColor },
    WorkshopWarrirorBadges: { box: '0 0 88.0714 105.4286', at: square(30, 45), ground: colors.stormColor },
    JackOfAllTradesBadges: { box: '0 0 96.4286 104.1429', at: square(30, 50), ground: colors.stormColor },
    RisingTalentBadges: { box: '0 0 96.3929 93.2143', at: square(30, 50), ground: colors.stormColor },
    SuperArtistBadges: {
      box: '336.679 81.248 44.158 44.158',
      at: square(14, 20, 12),
      colours: filled(colors.black),
      ground: colors.stormColor,
    },
    FeaturedArtistBadges: { box: '0 0 79.6186 64.4593', at: square(25) },
  },
  'Headers and tabs': {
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

/**
 * Gives the colour sets for the five tab icons. It has to stay a function declaration as long as
 * it stands below the catalogue: declarations are hoisted, so the table can call it while it is
 * being built. As a const arrow function in this place it would throw a ReferenceError when the
 * module loads, because the table is evaluated first. Each call makes a new array with new
 * records, so the five entries share nothing, and altering one entry's colours leaves the others
 * as they were.
 */
function tab() {
  // The result is two records, the primary colour first and the inactive one second. The key is
  // color, not the filledColor that the helper above writes, and it again comes from the
  // parameter's name through the shorthand, so that name is part of the result. Another colour
  // added to this list would show up in the entries of all five tab icons at once; a colour for
  // just one of them belongs in that icon's own entry.
  return [colors.primary, colors.IconInactiveColor].map((color) => ({ color }));
}
