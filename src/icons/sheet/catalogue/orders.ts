/*
 * Holds the entries for files, order actions and controls, calls, attachments and players. Most of
 * them name their colours, and the white ones also name a ground, because the sheet's page is
 * white and they would vanish on it. The catalogue spreads this map after everywhere and menus and
 * before profile, so a family name shared with an earlier map would hide the earlier family, and
 * one shared with profile would hide the family here.
 */
import { colors } from '@/core/theme';

import { filled, square, type Families } from './entry';

/**
 * Every first size is 50 or less, so each entry found in the library also gets an enlarged row: 50
 * gives 72 / 50 = 1.44, and MissedCallIcon at 10 gives 7.2. DownTriangleIcon, 12 by 8, is scaled
 * by its longer side, 72 / 12 = 6, and becomes 72 by 48. WarningIcon has two colours and so
 * appears twice in each row. The family name counts in a search too: the word "call" brings up the
 * whole Calls family, but only CallIcon and MissedCallIcon from the other families here.
 */
export const orders: Families = {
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
  'Order controls': {
    RefreshIcon: { box: '0 0 24 24', at: square(22), colours: filled(colors.secondaryBlack) },
    WarningIcon: { box: '0 0 24 24', at: square(22), colours: filled(colors.secondaryBlack, colors.primary) },
    SpeechBubbleIcon: { box: '0 0 24 24', at: square(22), colours: filled(colors.secondaryBlack) },
    AttachIcon: { box: '0 0 24 24', at: square(22), colours: filled(colors.secondaryBlack) },
    SendIcon: { box: '0 0 24 24', at: square(20), colours: filled(colors.secondaryBlack) },
    FlagIcon: { box: '0 0 24 24', at: square(18), colours: filled(colors.secondaryBlack) },
    MinusCircleIcon: { box: '0 0 24 24', at: square(18), colours: filled(colors.customRed) },
    SearchIcon: { box: '0 0 22 22', at: square(22), colours: filled(colors.secondaryBlack) },
    SignpostIcon: { box: '0 0 24 24', at: square(24), colours: filled(colors.secondaryBlack) },
    ShareIcon: { box: '0 0 20 20', at: square(20), colours: filled(colors.black) },
    FunnelIcon: { box: '0 0 20 20', at: square(20), colours: filled(colors.black) },
    DownTriangleIcon: { box: '0 0 12 8', at: [[12, 8]], colours: filled(colors.secondaryBlack) },
    MissedCallIcon: { box: '0 0 20 20', at: square(10) },
  },
  Calls: {
    LoudspeakerIcon: { box: '0 0 24 24', at: square(26), colours: filled(colors.black) },
    MuteIcon: { box: '0 0 24 24', at: square(26), colours: filled(colors.black) },
    KeypadIcon: { box: '0 0 24 24', at: square(24), colours: filled(colors.black) },
    PersonIcon: { box: '0 0 24 24', at: square(25), colours: filled(colors.white), ground: colors.black },
  },
  'Attachments and players': {
    TrayIcon: { box: '0 0 24 24', at: square(40), colours: filled(colors.primary) },
    CrossIcon: {
      box: '0 0 10 10',
      at: square(10),
      colours: filled(colors.white),
      ground: colors.secondaryBlack,
    },
    PauseIcon: { box: '0 0 24 24', at: square(26), colours: filled(colors.white), ground: colors.black },
    AudioFileIcon: { box: '0 0 24 24', at: square(50, 30) },
    ClapperboardIcon: { box: '0 0 24 24', at: square(50) },
  },
};
