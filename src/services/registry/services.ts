import type { Configuration } from '@/api';
import { restConfiguration } from '@/services/rest/restConfiguration';
import { type Asynchronous, lazyService } from './lazyService';

export const rest = <Api extends Asynchronous<Api>>(
  load: () => Promise<new (configuration: Configuration) => Api>,
) => lazyService(load, restConfiguration);

/** One object for each resource of the REST API that the app calls. */
export const services = {
  defaultService: rest(async () => (await import('@/api/resources/DefaultApi')).DefaultApi),
  appSellerApplicationService: rest(
    async () => (await import('@/api/resources/AppSellerApplicationApi')).AppSellerApplicationApi,
  ),
  auctionService: rest(
    async () => (await import('@/api/resources/LiveStreamAuctionApi')).LiveStreamAuctionApi,
  ),
  storeService: rest(async () => (await import('@/api/resources/StoreApi')).StoreApi),
  categoriesService: rest(async () => (await import('@/api/resources/CategoriesApi')).CategoriesApi),
  couponService: rest(async () => (await import('@/api/resources/CouponApi')).CouponApi),
  livestreamsService: rest(async () => (await import('@/api/resources/LiveStreamApi')).LiveStreamApi),
  upcomingShowService: rest(async () => (await import('@/api/resources/UpcomingShowApi')).UpcomingShowApi),
  deleteAccountService: rest(
    async () => (await import('@/api/resources/DeleteAccountApplicationApi')).DeleteAccountApplicationApi,
  ),
  linkService: rest(async () => (await import('@/api/resources/LinksApi')).LinksApi),
  pickupAddressService: rest(async () => (await import('@/api/resources/PickupAddressApi')).PickupAddressApi),
  orderService: rest(async () => (await import('@/api/resources/OrderApi')).OrderApi),
  commonService: rest(async () => (await import('@/api/resources/CommonsApi')).CommonsApi),
  userService: rest(async () => (await import('@/api/resources/UserApi')).UserApi),
  searchService: rest(async () => (await import('@/api/resources/SearchApi')).SearchApi),
  withdrawTransactionService: rest(
    async () => (await import('@/api/resources/WithdrawTransactionApi')).WithdrawTransactionApi,
  ),
  kustomerService: rest(async () => (await import('@/api/resources/KustomerApi')).KustomerApi),
  zendeskService: rest(async () => (await import('@/api/resources/ZendeskApi')).ZendeskApi),
  discoveryService: rest(async () => (await import('@/api/resources/DiscoveryApi')).DiscoveryApi),
  showEventService: rest(async () => (await import('@/api/resources/ShowEventApi')).ShowEventApi),
  shopifyService: rest(async () => (await import('@/api/resources/ShopifyApi')).ShopifyApi),
  paymentService: rest(async () => (await import('@/api/resources/PaymentApi')).PaymentApi),
  privateProfileService: rest(
    async () => (await import('@/api/resources/PrivateProfileApi')).PrivateProfileApi,
  ),
  messageService: rest(async () => (await import('@/api/resources/MessageApi')).MessageApi),
  referralGiftService: rest(async () => (await import('@/api/resources/ReferralGiftApi')).ReferralGiftApi),
  storeBadgeService: rest(async () => (await import('@/api/resources/StoreBadgeApi')).StoreBadgeApi),
  showTimerService: rest(async () => (await import('@/api/resources/ShowTimerApi')).ShowTimerApi),
  liveStreamGiveawayService: rest(
    async () => (await import('@/api/resources/LiveStreamGiveawayItemApi')).LiveStreamGiveawayItemApi,
  ),
  upcomingShowGiveawayService: rest(
    async () => (await import('@/api/resources/UpcomingShowGiveawayItemApi')).UpcomingShowGiveawayItemApi,
  ),
  liveStreamSendItemService: rest(
    async () => (await import('@/api/resources/LiveStreamSendItemApi')).LiveStreamSendItemApi,
  ),
  tippingOrder: rest(async () => (await import('@/api/resources/TippingOrderApi')).TippingOrderApi),
  featuredTagService: rest(async () => (await import('@/api/resources/FeaturedTagApi')).FeaturedTagApi),
  homeFeedService: rest(async () => (await import('@/api/resources/HomeFeedApi')).HomeFeedApi),
  onboardingPushService: rest(
    async () => (await import('@/api/resources/OnboardingPushApi')).OnboardingPushApi,
  ),
  storeListingService: rest(async () => (await import('@/api/resources/StoreListingApi')).StoreListingApi),
};
