import { AdminDashboardApi } from './resources/AdminDashboardApi';
import { AppSellerApplicationApi } from './resources/AppSellerApplicationApi';
import { AuthApi } from './resources/AuthApi';
import { CategoriesApi } from './resources/CategoriesApi';
import { CategoryRowFeaturedStoreApi } from './resources/CategoryRowFeaturedStoreApi';
import { CloudflareApi } from './resources/CloudflareApi';
import { CommonsApi } from './resources/CommonsApi';
import { CouponApi } from './resources/CouponApi';
import { DefaultApi } from './resources/DefaultApi';
import { DeleteAccountApplicationApi } from './resources/DeleteAccountApplicationApi';
import { DiscoveryApi } from './resources/DiscoveryApi';
import { EventSettingTemplateApi } from './resources/EventSettingTemplateApi';
import { FeaturedListingApi } from './resources/FeaturedListingApi';
import { FeaturedShowApi } from './resources/FeaturedShowApi';
import { FeaturedStoreApi } from './resources/FeaturedStoreApi';
import { FeaturedTagApi } from './resources/FeaturedTagApi';
import { FigmaApi } from './resources/FigmaApi';
import { FileApi } from './resources/FileApi';
import { FormW9Api } from './resources/FormW9Api';
import { GlobalPackageTemplateApi } from './resources/GlobalPackageTemplateApi';
import { HomeFeedApi } from './resources/HomeFeedApi';
import { InvitationsApi } from './resources/InvitationsApi';
import { KustomerApi } from './resources/KustomerApi';
import { LandingApi } from './resources/LandingApi';
import { LinksApi } from './resources/LinksApi';
import { ListingApi } from './resources/ListingApi';
import { LiveStreamApi } from './resources/LiveStreamApi';
import { LiveStreamAuctionApi } from './resources/LiveStreamAuctionApi';
import { LiveStreamGiveawayItemApi } from './resources/LiveStreamGiveawayItemApi';
import { LiveStreamListingApi } from './resources/LiveStreamListingApi';
import { LiveStreamRandomPickApi } from './resources/LiveStreamRandomPickApi';
import { LiveStreamSendItemApi } from './resources/LiveStreamSendItemApi';
import { MessageApi } from './resources/MessageApi';
import { NftFakerApi } from './resources/NftFakerApi';
import { NotificationApi } from './resources/NotificationApi';
import { OnboardingPushApi } from './resources/OnboardingPushApi';
import { OrderApi } from './resources/OrderApi';
import { PaymentApi } from './resources/PaymentApi';
import { PickupAddressApi } from './resources/PickupAddressApi';
import { PrivateProfileApi } from './resources/PrivateProfileApi';
import { ReferralApi } from './resources/ReferralApi';
import { ReferralGiftApi } from './resources/ReferralGiftApi';
import { SearchApi } from './resources/SearchApi';
import { SellerDashboardApi } from './resources/SellerDashboardApi';
import { ShippoCarrierApi } from './resources/ShippoCarrierApi';
import { ShopifyApi } from './resources/ShopifyApi';
import { ShowEventApi } from './resources/ShowEventApi';
import { ShowEventFeaturedStoreApi } from './resources/ShowEventFeaturedStoreApi';
import { ShowTimerApi } from './resources/ShowTimerApi';
import { StoreApi } from './resources/StoreApi';
import { StoreBadgeApi } from './resources/StoreBadgeApi';
import { StoreIncentivePayoutApi } from './resources/StoreIncentivePayoutApi';
import { StoreListingApi } from './resources/StoreListingApi';
import { StorePackageTemplateApi } from './resources/StorePackageTemplateApi';
import { StorePublicListingApi } from './resources/StorePublicListingApi';
import { TippingOrderApi } from './resources/TippingOrderApi';
import { UpcomingShowApi } from './resources/UpcomingShowApi';
import { UpcomingShowGiveawayItemApi } from './resources/UpcomingShowGiveawayItemApi';
import { UpcomingShowSendItemApi } from './resources/UpcomingShowSendItemApi';
import { UserApi } from './resources/UserApi';
import { UserGroupApi } from './resources/UserGroupApi';
import { WithdrawTransactionApi } from './resources/WithdrawTransactionApi';
import { ZendeskApi } from './resources/ZendeskApi';
import { ZUdo2021Api } from './resources/ZUdo2021Api';

/** The marketplace API's operations by name, for the local backend's router. The app imports single resources. */
export const allOperations = {
  ...AdminDashboardApi.operations,
  ...AppSellerApplicationApi.operations,
  ...AuthApi.operations,
  ...CategoriesApi.operations,
  ...CategoryRowFeaturedStoreApi.operations,
  ...CloudflareApi.operations,
  ...CommonsApi.operations,
  ...CouponApi.operations,
  ...DefaultApi.operations,
  ...DeleteAccountApplicationApi.operations,
  ...DiscoveryApi.operations,
  ...EventSettingTemplateApi.operations,
  ...FeaturedListingApi.operations,
  ...FeaturedShowApi.operations,
  ...FeaturedStoreApi.operations,
  ...FeaturedTagApi.operations,
  ...FigmaApi.operations,
  ...FileApi.operations,
  ...FormW9Api.operations,
  ...GlobalPackageTemplateApi.operations,
  ...HomeFeedApi.operations,
  ...InvitationsApi.operations,
  ...KustomerApi.operations,
  ...LandingApi.operations,
  ...LinksApi.operations,
  ...ListingApi.operations,
  ...LiveStreamApi.operations,
  ...LiveStreamAuctionApi.operations,
  ...LiveStreamGiveawayItemApi.operations,
  ...LiveStreamListingApi.operations,
  ...LiveStreamRandomPickApi.operations,
  ...LiveStreamSendItemApi.operations,
  ...MessageApi.operations,
  ...NftFakerApi.operations,
  ...NotificationApi.operations,
  ...OnboardingPushApi.operations,
  ...OrderApi.operations,
  ...PaymentApi.operations,
  ...PickupAddressApi.operations,
  ...PrivateProfileApi.operations,
  ...ReferralApi.operations,
  ...ReferralGiftApi.operations,
  ...SearchApi.operations,
  ...SellerDashboardApi.operations,
  ...ShippoCarrierApi.operations,
  ...ShopifyApi.operations,
  ...ShowEventApi.operations,
  ...ShowEventFeaturedStoreApi.operations,
  ...ShowTimerApi.operations,
  ...StoreApi.operations,
  ...StoreBadgeApi.operations,
  ...StoreIncentivePayoutApi.operations,
  ...StoreListingApi.operations,
  ...StorePackageTemplateApi.operations,
  ...StorePublicListingApi.operations,
  ...TippingOrderApi.operations,
  ...UpcomingShowApi.operations,
  ...UpcomingShowGiveawayItemApi.operations,
  ...UpcomingShowSendItemApi.operations,
  ...UserApi.operations,
  ...UserGroupApi.operations,
  ...WithdrawTransactionApi.operations,
  ...ZUdo2021Api.operations,
  ...ZendeskApi.operations,
};
export type OperationName = keyof typeof allOperations;

type TypesOf<Name extends OperationName> = NonNullable<(typeof allOperations)[Name]['types']>;
export type ParametersOf<Name extends OperationName> = TypesOf<Name>['arguments'];
export type ReplyOf<Name extends OperationName> = TypesOf<Name>['reply'];
