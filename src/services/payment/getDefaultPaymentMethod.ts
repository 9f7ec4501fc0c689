import type { PaymentMethod, SavedCreditCard } from '@/domain/payment/PaymentMethod';
import type { PrivateProfile } from '@/domain/profile/PrivateProfile';
import { featureFlags } from '@/services/publicConfig/featureFlags';

type Choice = Pick<PrivateProfile, 'defaultPaymentType' | 'defaultPayment'>;

/**
 * Returns the buyer's default payment method. If there is none, or its card was removed, returns the first card.
 * Without cards, returns Apple Pay if it is allowed and `defaultToApplePay` is on.
 */
export const getDefaultPaymentMethod = (
  profile: Choice | null | undefined,
  cards: readonly SavedCreditCard[],
  isApplePayAllowed: boolean,
): PaymentMethod | undefined => {
  if (!profile) return undefined;
  if (isApplePayAllowed && profile.defaultPaymentType === 'applepay') return { type: 'applePay' };
  const card = cards.find(({ id }) => id === profile.defaultPayment) ?? cards[0];
  if (card) return { type: 'creditCard', card };
  return isApplePayAllowed && featureFlags.defaultToApplePay ? { type: 'applePay' } : undefined;
};
