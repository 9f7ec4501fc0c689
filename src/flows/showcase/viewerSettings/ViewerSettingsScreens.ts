import { ShippingAddressPage } from '@/appComponents/addresses/ShippingAddressPage';
import { PaymentsSettingsPage } from '@/appComponents/payment/PaymentsSettingsPage';
import { AudienceSettingsPage } from './AudienceSettingsPage';

export const ViewerSettingsScreens = {
  _showControlsSetting: AudienceSettingsPage,
  _setDefaultAddress: ShippingAddressPage,
  _payments: PaymentsSettingsPage,
};

declare module '@/appComponents/showSheet/ShowCaseActionParamList' {
  interface ShowSheetParams {
    _showControlsSetting: undefined;
  }
}
