import type { SupportedCountries } from '@/appComponents/addresses/AddressParamList';
import type { PaymentMethod } from '@/domain/payment/PaymentMethod';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import type { CardVerification } from './CardVerification';

export interface NewPaymentParams {
  /** Where the card's bills may go; anywhere without it. */
  supportedCountries?: SupportedCountries;
  verify?: CardVerification;
  onBeforeCreate?: () => void;
  /** Gets the card that is on file now, and decides what comes next: the page doesn't close by itself. */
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
  /** Whoever has not waited for the card has left its form already. */
  onNewPaymentCreated?: (created: { isDefaultMethod: boolean; isFormInFront: boolean }) => void;
  onPageViewed?: (events: AnalyticEvents) => void;
}

/** The pages of `PaymentMethodScreens` by name. */
export type PaymentParamList = { _newPayment: NewPaymentParams };
