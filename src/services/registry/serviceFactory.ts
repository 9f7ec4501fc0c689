import { UserServiceHelper } from '@/services/addresses/UserServiceHelper';
import { CouponServiceHelper } from '@/services/coupons/CouponServiceHelper';
import { GiveawayServiceHelper } from '@/services/giveaways/GiveawayServiceHelper';
import { ListingFirestoreHelper } from '@/services/listings/ListingFirestoreHelper';
import { ReferralServiceHelper } from '@/services/referrals/ReferralServiceHelper';
import { SendItemServiceHelper } from '@/services/sendItems/SendItemServiceHelper';
import { LinkServiceHelper } from '@/services/sharing/LinkServiceHelper';
import { rest, services } from './services';

/** Everything that talks to the REST API, by the name under which screens ask for it. */
export const serviceFactory = {
  ...services,
  listingFirestoreHelper: new ListingFirestoreHelper(
    rest(async () => (await import('@/api/resources/LiveStreamListingApi')).LiveStreamListingApi),
    rest(async () => (await import('@/api/resources/StorePublicListingApi')).StorePublicListingApi),
    services.storeListingService,
  ),
  couponServiceHelper: new CouponServiceHelper(services.couponService),
  userServiceHelper: new UserServiceHelper(services.userService),
  linkServiceHelper: new LinkServiceHelper(services.messageService, services.linkService),
  referralServiceHelper: new ReferralServiceHelper(services.searchService, services.userService),
  giveawayServiceHelper: new GiveawayServiceHelper(
    services.liveStreamGiveawayService,
    services.upcomingShowGiveawayService,
  ),
  sendItemServiceHelper: new SendItemServiceHelper(
    services.liveStreamSendItemService,
    rest(async () => (await import('@/api/resources/UpcomingShowSendItemApi')).UpcomingShowSendItemApi),
  ),
};
export type ServiceFactory = typeof serviceFactory;
