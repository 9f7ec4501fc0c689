import type { AddressDetailParams } from '@/appComponents/addresses/AddressParamList';
import type { CheckoutAddressChoice } from '@/appComponents/addresses/useCheckoutAddresses';
import type { NewPaymentParams } from '@/appComponents/payment/PaymentParamList';

/**
 * The screens of a show's sheet, with their parameters. Only those for addresses and cards are declared here;
 * a feature adds its own with `declare module`, as `TimerScreens.ts` does.
 */
export interface ShowSheetParams {
  _selectAddress: CheckoutAddressChoice;
  _selectPayment: undefined;
  _state_select: undefined;
  _country_select: undefined;
  _address_create: AddressDetailParams;
  _address_update: undefined;
  _setDefaultAddress: undefined;
  _newPayment: NewPaymentParams;
  _payments: undefined;
}

/** `ShowSheetParams` as a type alias, because a navigator's parameter list can't be an interface. */
export type ShowCaseActionParamList = { [Screen in keyof ShowSheetParams]: ShowSheetParams[Screen] };
