import type { BillingAddress } from '@/api/models/money';

export interface CardState {
  /** Everything is there, and can be right. */
  complete: boolean;
  error?: string;
}

export interface CardHolder {
  name: string;
  billingAddress: BillingAddress;
}

export interface CardToken {
  /** Good for keeping the card once. */
  id: string;
  last4?: string;
}

/** One card in the browser while it is typed. What is typed stays in the element: the app gets a token. */
export interface Cards {
  /** Shows the card's fields in this place, until the returned function is called. */
  element(place: HTMLElement, onChange: (state: CardState) => void): () => void;
  /** Fails with what the buyer should read. */
  tokenize(holder: CardHolder): Promise<CardToken>;
}
