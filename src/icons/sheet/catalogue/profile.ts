/*
 * Holds the entries for art categories, badges and photo tips. The category icons and member
 * badges name no colours, so each is drawn once per size as the component colours itself. Most
 * achievement badges name a dark or light ground through the theme instead, which the sheet paints
 * behind both of its rows. The catalogue spreads this map last, so a family name repeated here
 * would replace the one in any other map.
 */
import { colors } from '@/core/theme';

import { filled, square, type Families } from './entry';

/**
 * The order of the sizes matters, not their magnitude: MuralMasterBadges lists 30 before 50, so it
 * is enlarged 72 / 30 = 2.4 times, and SuperArtistBadges lists 14 first and is enlarged about 5.1
 * times. The box of SuperArtistBadges starts at 336.679 81.248, so its four numbers must be kept
 * together; resetting the origin to zero would frame a different area. Misspelt-looking keys must
 * match the exports too.
 */
export const profile: Families = {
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
  'Member badges': {
    NewMemberBadge: { box: '0 0 42 42', at: square(14, 20) },
    TopRatedBadge: { box: '0 0 33 27', at: square(14, 20) },
    CompleteFirstJobBadge: { box: '0 0 24 24', at: square(14, 20) },
    TopResponderBadge: { box: '0 0 26 24', at: square(14, 20) },
  },
  'Photo tips': {
    ConeIcon: { box: '0 0 24 24', at: square(25), colours: filled('#aaaaaa') },
    ConeIconTwo: { box: '0 0 16 16', at: square(25, 20, 15), colours: filled('#aaaaaa') },
    ConeThreeIcon: { box: '0 0 20 20', at: square(25), colours: filled('#aaaaaa') },
    ConeFourIcon: { box: '0 0 48 48', at: square(25), colours: filled('#aaaaaa') },
  },
};
