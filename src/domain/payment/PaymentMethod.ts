/** A card on file, as the server keeps it: never more than the end of its number. */
export interface SavedCreditCard {
  id: string;
  /** The brand, in the buyer's words. */
  type: string;
  last4digits: string;
  imageUrl?: string;
  /** Older cards lack it, and have to be entered once more when the operators ask for it. */
  stripePaymentMethodId?: string | null;
}

export type PaymentMethod = { type: 'creditCard'; card: SavedCreditCard } | { type: 'applePay' };

export const paymentMethodKey = (method: PaymentMethod) =>
  method.type === 'creditCard' ? method.card.id : method.type;

export const isSamePaymentMethod = (one: PaymentMethod | undefined, other: PaymentMethod | undefined) =>
  one?.type === other?.type && !!one && !!other && paymentMethodKey(one) === paymentMethodKey(other);
