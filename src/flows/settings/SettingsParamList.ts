import type { AddressParamList } from '@/appComponents/addresses/AddressParamList';
import type { PaymentParamList, PaymentsParams } from '@/appComponents/payment/PaymentParamList';
import type { PromoCodeParamList } from '@/flows/coupons/PromoCodeParamList';

/** The pages of the settings by name. */
export type SettingsParamList = AddressParamList &
  PaymentParamList &
  Pick<PromoCodeParamList, '_promoCode_enterNew' | '_promoCode_detail'> & {
    _main: undefined;
    followers: undefined;
    followings: undefined;
    _myBadges: undefined;
    _addressBook: undefined;
    _payments: PaymentsParams;
    _promoCode_list: undefined;
    abTest: undefined;
    _playground: undefined;
    _taxSettings: undefined;
  };
