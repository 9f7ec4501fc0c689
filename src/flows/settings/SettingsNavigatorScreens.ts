import { AddressScreens } from '@/appComponents/addresses/AddressScreens';
import { ShippingAddressSettingsPage } from '@/appComponents/addresses/ShippingAddressSettingsPage';
import { PaymentMethodScreens } from '@/appComponents/payment/PaymentMethodScreens';
import { PaymentsSettingsPage } from '@/appComponents/payment/PaymentsSettingsPage';
import { DeveloperScreens } from './developer/DeveloperScreens';
import { SettingsPage } from './SettingsPage';

export const SettingsNavigatorScreens = {
  _main: SettingsPage,
  _addressBook: ShippingAddressSettingsPage,
  _payments: PaymentsSettingsPage,
  ...PaymentMethodScreens,
  ...AddressScreens,
  ...DeveloperScreens,
};
