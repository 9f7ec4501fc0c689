import { NewPaymentMethodPage } from './NewPaymentMethodPage';

/** What a list of cards opens. Every stack that shows one spreads it in. */
export const PaymentMethodScreens = { _newPayment: NewPaymentMethodPage };
