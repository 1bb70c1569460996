import type {
  JobDetailsParams,
  OrderConversationParams,
  PayoutReturn,
  WebViewScreenParams,
} from '@/core/records';
// Only its types: a route stands in one place, the table of screens.
// eslint-disable-next-line no-restricted-imports
import type { Screen, signedInScreens, signedOutScreens } from '@/shell/navigation/routeTable';

/** The tabs along the bottom, from left to right. */
export type TabParams = {
  Dashboard: undefined;
  Order: { productTourBack?: boolean } | undefined;
  OpenJob: undefined;
  Profile: PayoutReturn | undefined;
  More: undefined;
};

/** Screens with a frame of their own, which stand in no table. */
type OtherScreens = {
  TabNavigation: undefined;
  OrderConversation: OrderConversationParams;
  JobDetails: JobDetailsParams;
  WebViewScreen: WebViewScreenParams;
};

// prettier-ignore
export type FormRoute =
  | 'BasicInfo' | 'AdditionalInfo' | 'MuralInfo' | 'IllustratorInfo' | 'SculptureInfo' | 'SignwritingInfo'
  | 'CanvasInfo' | 'MosaicInfo' | 'ChalkInfo' | 'TattooArtistInfo' | 'NftInfo' | 'PhotographyInfo'
  | 'MakeUpInfo' | 'BodyArtistInfo' | 'VideographerInfo' | 'WorkShop' | 'CaligraphersInfo' | 'PortraitInfo'
  | 'SketchInfo' | 'JewelleryInfo' | 'LivePaintingInfo';

type ParamsIn<Table> = { [Name in keyof Table]: Table[Name] extends Screen<infer Params> ? Params : never };

export type StackParams = OtherScreens & ParamsIn<typeof signedInScreens & typeof signedOutScreens>;
export type RouteParams = StackParams & TabParams;
export type RouteName = keyof RouteParams;
/** What opens without parameters. */
export type PlainRoute = {
  [Name in RouteName]: undefined extends RouteParams[Name] ? Name : never;
}[RouteName];

export const tabs = ['Dashboard', 'Order', 'OpenJob', 'Profile', 'More'] as const;
export type TabName = (typeof tabs)[number];
