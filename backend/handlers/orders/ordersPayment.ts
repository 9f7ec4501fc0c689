import type { Account, Documents } from '@backend/market';
import { refuse } from '@backend/rest/refusal';
import type { CreateOrderDtoV2 } from '@/api/models/orders';
import type { SavedCreditCard } from '@/domain/payment/PaymentMethod';
import { testCardOfToken } from '@/wire/testCards';

type Payment = Pick<CreateOrderDtoV2, 'paymentType' | 'stripeApplePayNonce' | 'stripePaymentMethodId'>;

/** Refuses a saved card that isn't the buyer's own, and an Apple Pay payment that fails. */
export const checkPayment = (
  documents: Documents,
  { uid }: Account,
  { paymentType, stripeApplePayNonce, stripePaymentMethodId }: Payment,
) => {
  if (paymentType === 'applepay') {
    const card = testCardOfToken(stripeApplePayNonce ?? '');
    if (!card || card.refusal)
      refuse('FAILED_PRECONDITION', card?.refusal ?? 'Apple Pay did not go through.');
    return;
  }
  const cards = documents
    .list(`payments/${uid}/creditCards`)
    .map(({ data }) => data as Partial<SavedCreditCard>);
  if (!cards.some((card) => (card.stripePaymentMethodId ?? undefined) === stripePaymentMethodId))
    refuse('FAILED_PRECONDITION', 'This card is no longer on file.');
  if (!stripePaymentMethodId && documents.get('config/public_config')?.stripe_required)
    refuse('FAILED_PRECONDITION', 'For security purposes, please verify your credit card info.');
};
