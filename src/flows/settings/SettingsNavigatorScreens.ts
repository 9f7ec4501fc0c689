import { AddressScreens } from '@/appComponents/addresses/AddressScreens';
import { ShippingAddressSettingsPage } from '@/appComponents/addresses/ShippingAddressSettingsPage';
import { PaymentMethodScreens } from '@/appComponents/payment/PaymentMethodScreens';
import { PaymentsSettingsPage } from '@/appComponents/payment/PaymentsSettingsPage';
import { BadgeDetailPage } from '@/flows/badges/BadgeDetailPage';
import { BadgeSharePage } from '@/flows/badges/BadgeSharePage';
import { MyBadgesScreen } from '@/flows/badges/MyBadgesScreen';
import { PromoCodeDetailPage } from '@/flows/coupons/PromoCodeDetailPage';
import { OrderSettingsScreens } from '@/flows/orders/OrderSettingsScreens';
import { FollowersPage } from '@/flows/profiles/followers/FollowersPage';
import { FollowingsPage } from '@/flows/profiles/followers/FollowingsPage';
import { SellerPayoutMethodScreens } from '@/flows/seller-application/payouts/SellerPayoutMethodScreens';
import { StoreSetUpScreens } from '@/flows/seller-application/StoreSetUpScreens';
import {
  BlockedUsersPage,
  NotificationSettingsPage,
  ProfilePage,
  ProfileSettingsPage,
  ReceivedThankYouVideosPage,
  ReferralsPage,
} from './accountPages';
import { ActivityScreens } from './activity/ActivityScreens';
import { ContactSupportScreens } from './contact/ContactSupportScreens';
import { DeveloperScreens } from './developer/DeveloperScreens';
import { EnterNewPromoCodeSettingsPage } from './promoCodes/EnterNewPromoCodeSettingsPage';
import { PromoCodeSettingsPage } from './promoCodes/PromoCodeSettingsPage';
import { SettingsPage } from './SettingsPage';
import { StoreSettingPages } from './StoreSettingPages';
import { EmbeddedWebViewPage, HelpPage, SellerSupportPage } from './support/supportPages';
import { TipJarSettingPages } from './tips/TipJarSettingPages';

export const SettingsNavigatorScreens = {
  _main: SettingsPage,
  ...DeveloperScreens,
  _storeCategorySettings: StoreSetUpScreens._storeCategorySettings,
  _shippingOptions: StoreSetUpScreens._shippingOptions,
  _profileSettings: ProfileSettingsPage,
  profile: ProfilePage,
  _addressBook: ShippingAddressSettingsPage,
  _notification: NotificationSettingsPage,
  _seller_businessLocation: StoreSetUpScreens._seller_businessLocation,
  followers: FollowersPage,
  followings: FollowingsPage,
  _receivedThankYouVideos: ReceivedThankYouVideosPage,
  _myAllSentReviews: OrderSettingsScreens._myAllSentReviews,
  _sentReviews: OrderSettingsScreens._sentReviews,
  _help: HelpPage,
  _embeddedWebviewPage: EmbeddedWebViewPage,
  _myBadges: MyBadgesScreen,
  _badgeDetail: BadgeDetailPage,
  _shareBadge: BadgeSharePage,
  _sellerSupport: SellerSupportPage,
  _blockedUsers: BlockedUsersPage,
  ordersFlow: OrderSettingsScreens.ordersFlow,
  _referrals: ReferralsPage,
  ...ContactSupportScreens,
  ...TipJarSettingPages,
  ...ActivityScreens,
  ...StoreSettingPages,
  _payments: PaymentsSettingsPage,
  ...PaymentMethodScreens,
  ...AddressScreens,
  _promoCode_list: PromoCodeSettingsPage,
  _promoCode_enterNew: EnterNewPromoCodeSettingsPage,
  _promoCode_detail: PromoCodeDetailPage,
  ...SellerPayoutMethodScreens,
};
