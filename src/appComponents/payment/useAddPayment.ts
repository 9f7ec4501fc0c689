import type { BillingAddress } from '@/api/models/money';
import { useTask } from '@/services/async/useTask';
import { config } from '@/services/environment';
import { tokenizeCreditCardToStripe } from '@/services/payment/tokenizeCreditCardToStripe';
import { useFetchPaymentId } from './useFetchPaymentId';
import { useKeepCard } from './useKeepCard';
import type { CardValues } from './usePaymentDetailForm';

export interface CardEntry extends CardValues {
  billingAddress: BillingAddress;
}

/** Saves a typed card, or updates the one with the id `paymentId`. `request` resolves to the saved card. */
export const useAddPayment = (paymentId?: string) => {
  const keepCard = useKeepCard(paymentId);
  const fetchPayment = useFetchPaymentId();
  return useTask(async ({ name, billingAddress, ...card }: CardEntry) => {
    const typed = { ...card, billingAddress };
    const stripeToken = await tokenizeCreditCardToStripe(config.stripePublishableKey(), typed);
    return fetchPayment(await keepCard({ name, billingAddress, stripeToken }, card.card));
  });
};
