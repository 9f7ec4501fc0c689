import type { PaymentMethod } from '@/domain/payment/PaymentMethod';
import type { VerificationTarget } from './useRequireVerification';

/** A saved card that the buyer has to enter again. */
export interface CardVerification {
  to: VerificationTarget;
  last4: string;
  paymentId: string;
  /** The brand, to remind the buyer which card it is. */
  cardType: string;
}

export const verificationOf = (
  method: PaymentMethod,
  to: VerificationTarget | undefined,
): CardVerification | undefined =>
  to && method.type === 'creditCard'
    ? { to, last4: method.card.last4digits, paymentId: method.card.id, cardType: method.card.type }
    : undefined;

/** `number` is the full card number as typed, or the last digits from the payment provider. */
export const endsIn = (number: string, last4: string) => number.replaceAll(' ', '').endsWith(last4);

export const requireSameCard = (verify: CardVerification | undefined, number: string | undefined) => {
  if (!verify || number === undefined || endsIn(number, verify.last4)) return;
  throw new Error(
    `The card number entered does not match our record. Please re-enter the card info for the ${verify.cardType} card ending in ${verify.last4}`,
  );
};
