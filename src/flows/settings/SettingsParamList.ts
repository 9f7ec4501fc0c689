import type { AddressParamList } from '@/appComponents/addresses/AddressParamList';
import type { PaymentParamList, PaymentsParams } from '@/appComponents/payment/PaymentParamList';

/** The pages of the settings by name. */
export type SettingsParamList = AddressParamList &
  PaymentParamList & {
    _main: undefined;
    _addressBook: undefined;
    _payments: PaymentsParams;
    abTest: undefined;
    _playground: undefined;
  };
