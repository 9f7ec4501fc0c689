import type { ShowCaseActionParamList } from '@/appComponents/showSheet/ShowCaseActionParamList';
import type { PageScreen } from '@/components/navigation/wrapPage';
import { ListingManagementScreens } from '@/flows/catalog/ListingManagementScreens';
import { PromoCodeScreens } from '@/flows/coupons/PromoCodeScreens';
import { HostActionScreens } from '@/flows/golive/hostActions/HostActionScreens';
import { ListingDetailScreens } from '@/flows/pdp/ListingDetailScreens';
import { PurchaseScreens } from '@/flows/purchase/PurchaseScreens';
import { AuctionScreens } from '@/flows/showcase/auction/AuctionScreens';
import { GiftingScreens } from '@/flows/showcase/gifting/GiftingScreens';
import { GiveawayScreens } from '@/flows/showcase/giveaway/GiveawayScreens';
import { ListingScreens } from '@/flows/showcase/listings/ListingScreens';
import { SendItemScreens } from '@/flows/showcase/sendItem/SendItemScreens';
import { ShowEndScreens } from '@/flows/showcase/showEnd/ShowEndScreens';
import { TimerScreens } from '@/flows/showcase/timers/TimerScreens';
import { TipJarScreens } from '@/flows/showcase/tipJar/TipJarScreens';
import { ViewerSettingsScreens } from '@/flows/showcase/viewerSettings/ViewerSettingsScreens';

/**
 * Every screen of the show's action sheet: one line for each feature's map.
 * Most screens are declared with `wrapLazyNavigatorScreen(lazy(() => import(...)))`: their code loads when opened.
 */
export const ShowCaseActionScreens = {
  ...ListingDetailScreens,
  ...PurchaseScreens,
  ...ListingScreens,
  ...ListingManagementScreens,
  ...AuctionScreens,
  ...TipJarScreens,
  ...GiveawayScreens,
  ...SendItemScreens,
  ...GiftingScreens,
  ...PromoCodeScreens,
  ...TimerScreens,
  ...ViewerSettingsScreens,
  ...ShowEndScreens,
  ...HostActionScreens,
} satisfies Record<keyof ShowCaseActionParamList, PageScreen>;
