import { screenOptionsForLightMode } from '@/components/header/screenOptionsForLightMode';
import { Colors } from '@/components/look/Colors';
import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import type { PickupAddressDetailParams, ShippingInfoParams } from './infoParams';

/** The pages that explain shipping fees and pickup. */
export const infoScreens = {
  _shippingFeeInfo: wrapNavigatorScreen(
    lazy(() => import('./ShippingInfoPageContent')),
    screenOptionsForLightMode({ title: 'Shipping Fee' }),
  ),
  _pickupAddressDetail: wrapLazyNavigatorScreen(
    lazy(() => import('./PickupAddressDetailPageContent')),
    { title: 'About Pickup', headerShown: false, cardStyle: { backgroundColor: Colors.White } },
  ),
};

declare module '@/appComponents/showSheet/ShowCaseActionParamList' {
  interface ShowSheetParams {
    _shippingFeeInfo: ShippingInfoParams;
    _pickupAddressDetail: PickupAddressDetailParams;
  }
}
