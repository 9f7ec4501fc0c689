import type { AddressDetailParams } from '@/appComponents/addresses/AddressParamList';
import type { CheckoutAddressChoice } from '@/appComponents/addresses/useCheckoutAddresses';
import type { NewPaymentParams } from '@/appComponents/payment/PaymentParamList';

/**
 * The screens of a show's sheet, with what each takes. Here stand those of addresses and cards;
 * a feature declares its own below its map of screens, as `TimerScreens.ts` does.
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

/** A navigator takes no interface as its list, so the same members stand here as a type. */
export type ShowCaseActionParamList = { [Screen in keyof ShowSheetParams]: ShowSheetParams[Screen] };
