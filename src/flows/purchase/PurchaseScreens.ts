import { AddressScreens } from '@/appComponents/addresses/AddressScreens';
import { SelectAddressPage } from '@/appComponents/addresses/SelectAddressPage';
import { PaymentMethodScreens } from '@/appComponents/payment/PaymentMethodScreens';
import { SelectPaymentMethodPage } from '@/appComponents/payment/SelectPaymentMethodPage';
import { guestScreens } from './guest/guestScreens';
import { infoScreens } from './info/infoScreens';
import { PurchasePreviewPage } from './preview/PurchasePreviewPage';
import type { PurchasePreviewParams } from './preview/PurchasePreviewParams';
import { resultScreens } from './result/resultScreens';

/** The pages between a product and its order. Shows, profiles and products' pages add them to their stacks. */
export const PurchaseScreens = {
  _purchase: PurchasePreviewPage,
  ...infoScreens,
  _selectAddress: SelectAddressPage,
  _selectPayment: SelectPaymentMethodPage,
  ...resultScreens,
  ...guestScreens,
  ...AddressScreens,
  ...PaymentMethodScreens,
};

declare module '@/appComponents/showSheet/ShowCaseActionParamList' {
  interface ShowSheetParams {
    _purchase: PurchasePreviewParams;
  }
}
