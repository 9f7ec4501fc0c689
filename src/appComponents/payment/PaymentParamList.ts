import type { SupportedCountries } from '@/appComponents/addresses/AddressParamList';
import type { PaymentMethod } from '@/domain/payment/PaymentMethod';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import type { CardVerification } from './CardVerification';

export interface NewPaymentParams {
  /** Tells whether a country is allowed in the billing address. If missing, all are allowed. */
  supportedCountries?: SupportedCountries;
  verify?: CardVerification;
  onBeforeCreate?: () => void;
  /** Called with the saved card. The page doesn't close by itself: that is up to this callback. */
  onCreated?: (method: PaymentMethod) => unknown;
  /** A note above the billing address. */
  tip?: string;
}

export interface SelectPaymentParams {
  selected?: PaymentMethod;
  onSelected: (method: PaymentMethod) => unknown;
  onDeleted?: (method: PaymentMethod) => void;
  supportedCountries?: SupportedCountries;
}

export interface PaymentsParams {
  /** Called when a new card has been saved. `isFormInFront` is false if the user had already left the form. */
  onNewPaymentCreated?: (created: { isDefaultMethod: boolean; isFormInFront: boolean }) => void;
  onPageViewed?: (events: AnalyticEvents) => void;
}

/** The route parameters of `PaymentMethodScreens`. */
export type PaymentParamList = { _newPayment: NewPaymentParams };
