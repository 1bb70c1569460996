/*
 * Describes icons as plain data: each family maps icon names to a view box, the sizes to draw and,
 * where needed, colours and a ground. The map is built once, as the module loads, with the theme
 * colours read at that moment. The catalogue spreads it in before menus, orders and profile, so a
 * family of the same name in one of those would replace the whole family here instead of adding to
 * it. The sheet then finds each component by its key and hands it the sizes and colours as props.
 */
import { colors } from '@/core/theme';

import { filled, square, type Families } from './entry';

/**
 * Keys must equal the exported icon names letter for letter, since Cell looks the component up by
 * that string and an unknown key leaves a caption without a picture. The first size also sets the
 * enlargement: CloseIcon has two sizes and two colours, so four drawings, then two more enlarged
 * 72 / 30 = 2.4 times. FacebookLogoIcon at 60 gets 1.2, which isn't above the limit, so it has no
 * enlarged row. BookMarkFilledIcon maps its own colours because filled sets filledColor alone. A
 * box needn't start at zero: 64 64 896 896 runs from 64 to 960.
 */
export const everywhere: Families = {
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
        [18, 30],
      ],
      colours: filled(colors.black, colors.fontColorOne),
    },
    PlusIcon: { box: '0 0 24 24', at: square(20, 24) },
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
    PencilIcon: { box: '0 0 20 20', at: square(18), colours: filled(colors.black) },
    GripIcon: { box: '0 0 20 20', at: square(20), colours: filled(colors.black) },
    DiskIcon: { box: '0 0 20 20', at: square(20), colours: filled(colors.black) },
    HandIcon: { box: '0 0 20 20', at: square(20), colours: filled(colors.black) },
    DefaultIcon: { box: '0 0 24 24', at: square(20), colours: filled(colors.black) },
    CropperIcon: { box: '0 0 28 28', at: square(20), colours: filled(colors.black) },
    ThreeDotsIcon: { box: '0 0 16 16', at: square(20), colours: filled(colors.black) },
    CopyIcon: { box: '64 64 896 896', at: square(18), colours: filled(colors.black) },
    ExternalLinkIcon: { box: '0 0 16 16', at: square(12, 18), colours: filled(colors.black) },
    BrokenLinkIcon: { box: '0 0 24 24', at: square(17), colours: filled(colors.customRed) },
    DownloadIcon: { box: '0 0 24 24', at: square(20), colours: filled(colors.IconActiveColor) },
    PlayIcon: { box: '0 0 24 24', at: square(20), colours: filled(colors.white), ground: '#00000088' },
    TwoWayArrowsIcon: { box: '0 0 16 16', at: square(13), colours: filled(colors.black) },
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
  Symbols: {
    RemoteWorkIcon: { box: '0 0 16 16', at: square(12, 20), colours: filled(colors.grayColorOne) },
    DotIcon: { box: '0 0 256 256', at: square(30, 15), colours: filled(colors.green) },
    ClockIcon: { box: '0 0 50 50', at: square(10, 16), colours: filled('#000', '#696969') },
    StarIcon: { box: '0 0 1024 1024', at: square(15, 20), colours: filled(colors.black, colors.bgPrimary) },
    BellIcon: { box: '0 0 20 23', at: square(25), colours: filled(colors.black) },
    CompleteCircleIcon: {
      box: '0 0 24 24',
      at: square(35, 18),
      colours: filled(colors.green, colors.grayColorOne, colors.customRed, colors.sungoldColor),
    },
    QuellaryLogoIcon: { box: '0 0 116 116', at: square(40) },
    QuellaryMarkIcon: {
      box: '0 0 60 50',
      at: [[60, 50]],
      colours: filled(colors.white),
      ground: colors.black,
    },
    ToolsIcon: { box: '0 0 30 30', at: square(26) },
    AdditionalInfoIcon: { box: '0 0 800 800', at: square(25, 30) },
  },
  Illustrations: {
    CanvasReminderOrderIcon: { box: '0 0 152 140', at: [[152, 140]] },
    AppReviewIcon: { box: '0 0 102 102', at: square(100) },
    NewDocumentIcon: { box: '0 0 126 180', at: [[126, 180]] },
    PaymentRequestIcon: { box: '0 0 100 100', at: square(100) },
    MeetingMadeIcon: { box: '0 0 140 150', at: [[140, 150]] },
    TourStartIllustration: { box: '0 0 190 200', at: [[140, 150]] },
    TourCompleteIllustration: { box: '0 0 203 200', at: [[140, 100]] },
    LinkvaleIcon: { box: '0 0 650 650', at: square(25) },
  },
  Brands: {
    GoogleIcon: { box: '0 0 48 48', at: square(24) },
    AppleIcon: { box: '0 0 24 24', at: square(24), colours: filled(colors.white), ground: colors.black },
    FacebookLogoIcon: { box: '0 0 60 60', at: square(60) },
    InstagramLogoIcon: { box: '0 0 152 152', at: square(20) },
    PayCardIcon: { box: '0 0 3015 1745', at: square(32) },
  },
};

/**
 * Builds the colour states of the tab icons under the key color, not the filledColor that filled
 * would set, because those components take their stroke from color. It has to stay a function
 * declaration: the map above calls it while the module is still loading, and hoisting is what
 * makes it available by then. As an arrow function in a const at this place it would not be ready,
 * and the import would fail.
 */
function tab() {
  // The order decides the order on the sheet: primary first, then the inactive colour.
  // OrdersTabIcon, at 19.333, therefore shows two drawings at its own size and two enlarged about
  // 3.7 times (72 / 19.333). The sheet passes a width and height as well, but a tab icon ignores
  // them and keeps its fixed size, so its entry has to repeat that size for the caption to be
  // true. Each call returns a new array, so the entries share nothing.
  return [colors.primary, colors.IconInactiveColor].map((color) => ({ color }));
}
