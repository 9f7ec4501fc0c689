import { currentRouteFromState, type OpenRoutes } from '@/domain/basics/currentRouteFromState';
import { kStorefrontHowToUrl } from '@/domain/constants';
import { OnboardingPushPageType as Page } from '@/domain/enums/onboardingPosts';
import type { CurrentShow } from '@/domain/show/CurrentShow';

const storefrontTab = (tab: string) => [`storefront/${tab}`, `home/user/${tab}`, `home/storefront/${tab}`];

const routePaths: [Page, string[]][] = [
  [Page.AppHome, ['home', 'home/videoFeeds']],
  [Page.AppStorefrontHome, ['storefront', ...storefrontTab('home')]],
  [Page.AppDiscovery, ['home/discovery']],
  [Page.AppShopping, ['home/shop']],
  [Page.AppMessages, ['messages']],
  [Page.AppSettings, ['settings']],
  [Page.AppStorefrontOrders, storefrontTab('orders')],
  [Page.AppStorefrontInventory, storefrontTab('inventory')],
  [Page.AppStorefrontKesclips, storefrontTab('clips')],
  [Page.AppStorefrontRovantas, storefrontTab('rovantas')],
  [Page.AppRovantaSetup, ['setupRovanta/_getStarted']],
  [Page.AppGoLive, ['goLive']],
  [Page.AppScheduleShow, ['scheduleShow']],
  [Page.AppNewRovanta, ['createRovanta']],
  [Page.AppStoreInfoSettings, ['settings/_storeInfo']],
  [Page.AppPayoutSettings, ['settings/_payout_method']],
  [Page.AppTaxCodeSettings, ['settings/_taxSettings']],
  [Page.AppShippingOptions, ['settings/_shippingOptions']],
  [Page.AppStoreReelSettings, ['settings/_storeReel']],
  [Page.AppBusinessLocationSettings, ['settings/_seller_businessLocation']],
  [Page.AppSellerSupport, ['settings/_sellerSupport']],
  [Page.AppUploadKesclip, ['createKesClip']],
  [Page.AppSellerReferrals, ['settings/_referrals']],
];

const getPageTypeByRouteName = (path: string) => routePaths.find(([, paths]) => paths.includes(path))?.[0];

type RootState = OpenRoutes & {
  routes?: readonly { name: string; state?: { type?: string; index?: number } }[];
};

/** The type of the open page. A flow's first screen can also be listed under the name of the flow alone. */
export const pageTypeOf = (state: RootState): Page | undefined => {
  const [path, route] = currentRouteFromState('', state);
  const { uri }: { uri?: string } = route?.params ?? {};
  if (path === '_embeddedWebviewPage') return uri === kStorefrontHowToUrl ? Page.AppSellerHowTo : undefined;
  const top = state.routes?.[state.index ?? 0];
  const isOnFirstScreen = top?.state?.type === 'stack' && top.state.index === 0;
  return getPageTypeByRouteName(path) ?? (isOnFirstScreen ? getPageTypeByRouteName(top.name) : undefined);
};

/** The page type of a show; undefined unless it is the seller's own. */
export const pageTypeOfShow = (show: CurrentShow, sellerId: string) => {
  if (show.type === 'liveShow' && show.liveStream.primary?.userId === sellerId) return Page.AppLiveShowHost;
  if (show.type === 'upcomingShow' && show.upcomingShow.userId === sellerId) return Page.AppUpcomingShowHost;
};
