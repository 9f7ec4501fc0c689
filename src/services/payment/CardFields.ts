import type { BillingAddress } from '@/api/models/money';

export interface CardState {
  /** All fields are filled in and look valid. */
  complete: boolean;
  error?: string;
}

export interface CardHolder {
  name: string;
  billingAddress: BillingAddress;
}

export interface CardToken {
  /** Can be used once, to save the card. */
  id: string;
  last4?: string;
}

/** The card form in a browser. The app doesn't get the card's data, only a token. */
export interface CardFields {
  /** Shows the card's fields in this place, until the returned function is called. */
  element(place: HTMLElement, onChange: (state: CardState) => void): () => void;
  /** Rejects with a message for the buyer. */
  tokenize(holder: CardHolder): Promise<CardToken>;
}
