import { NewPaymentMethodPage } from './NewPaymentMethodPage';

/** The form that a list of cards opens. Every stack that contains such a list needs it. */
export const PaymentMethodScreens = { _newPayment: NewPaymentMethodPage };
