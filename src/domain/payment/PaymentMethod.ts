/** A saved card. The server stores only the last digits of its number. */
export interface SavedCreditCard {
  id: string;
  /** The brand as buyers know it, such as "Visa". */
  type: string;
  last4digits: string;
  /** The name on the card. Only certain for a card that was just entered: the server may leave it out. */
  name?: string | null;
  imageUrl?: string;
  /** Missing for older cards, which must be entered again if the public config sets `stripe_required`. */
  stripePaymentMethodId?: string | null;
}

export type PaymentMethod = { type: 'creditCard'; card: SavedCreditCard } | { type: 'applePay' };

export const paymentMethodKey = (method: PaymentMethod) =>
  method.type === 'creditCard' ? method.card.id : method.type;

export const isSamePaymentMethod = (one: PaymentMethod | undefined, other: PaymentMethod | undefined) =>
  one?.type === other?.type && !!one && !!other && paymentMethodKey(one) === paymentMethodKey(other);
