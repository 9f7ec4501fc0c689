import type { AddressParamList } from '@/appComponents/addresses/AddressParamList';
import type { PaymentParamList, PaymentsParams } from '@/appComponents/payment/PaymentParamList';
import type { RootStackParamList } from '@/components/navigation/routes';
import type { ProfilePreview } from '@/domain/profile/ProfilePreview';
import type { TipDirection, TippingOrder } from '@/domain/tips/TippingOrder';
import type { ShopifyParamList } from '@/flows/catalog/shopify/ShopifyParamList';
import type { PromoCodeParamList } from '@/flows/coupons/PromoCodeParamList';
import type { SentReviewsParamList } from '@/flows/orders/sentReviews/SentReviewsParamList';
import type { ListingDetailParams } from '@/flows/pdp/detail/ListingDetailParams';
import type { PayoutParamList } from '@/flows/seller-application/payouts/PayoutParamList';
import type { StoreSetUpParamList } from '@/flows/seller-application/StoreSetUpParamList';
import type { ContactSupportParamList } from './contact/ContactSupportParamList';

export type SettingsParamList = AddressParamList &
  PaymentParamList &
  ContactSupportParamList &
  StoreSetUpParamList &
  PayoutParamList &
  ShopifyParamList &
  Pick<RootStackParamList, 'profile' | 'ordersFlow' | '_embeddedWebviewPage'> &
  SentReviewsParamList &
  Pick<PromoCodeParamList, '_promoCode_enterNew' | '_promoCode_detail'> & {
    _main: undefined;
    _profileSettings: { onPreview?: (preview: ProfilePreview) => void };
    _notification: undefined;
    _receivedThankYouVideos: undefined;
    _help: undefined;
    _sellerSupport: undefined;
    _blockedUsers: undefined;
    _referrals: undefined;
    _storeFront: undefined;
    _listingDetail: ListingDetailParams;
    followers: undefined;
    followings: undefined;
    _myBadges: undefined;
    _tipJarOrderHistory: { type: TipDirection };
    _tipJarOrderDetail: { order: TippingOrder; type: TipDirection };
    _activitiesForBuyer: undefined;
    _activitiesForSeller: undefined;
    _addressBook: undefined;
    _payments: PaymentsParams;
    _promoCode_list: undefined;
    abTest: undefined;
    _playground: undefined;
    _taxSettings: undefined;
  };
