export interface ApplePayItem {
  label: string;
  amount: number;
  finalized?: boolean;
}

export interface ApplePayShippingMethod {
  /** A shipping mode. */
  id: string;
  label: string;
  finalized: true;
  amount: number;
  detail?: string;
}

export interface ApplePayOptions {
  /** A checkout asks for the buyer's contact too; a purchase in a show only for the card. */
  asCheckout: boolean;
  merchantIdentifier: string;
  country: 'US';
  currencyCode?: 'USD';
  items: ApplePayItem[];
  shippingMethods?: ApplePayShippingMethod[];
  supportsCouponCode?: boolean;
  couponCode?: string;
  shippingType?: 'shipping' | 'storePickup';
  requestShipping?: boolean;
  pickupAddress?: object;
}

export interface ApplePayResult {
  firstName: string;
  lastName: string;
  email: string;
  phoneNumber: string;
  state: string;
  isoCountryCode: string;
  postalCode: string;
  street: string;
  city: string;
}

export interface CardToTokenize {
  card: string;
  cvv: string;
  exp: string;
  billingAddress: {
    firstName: string;
    lastName: string;
    streetAddress: string;
    extendedAddress: string;
    locality: string;
    region: string;
    countryName: string;
    postalCode: string;
  };
}

/** What a build lacks is absent, and its callers go on without it; only the card form always asks. */
export interface NativeBridge {
  /** Answers the native request with this id; an answer with nothing to say is an empty record. */
  postToNative?(requestId: string, answer: object): void;
  /** Rejects with the code "cancelled" when the buyer closes the sheet. */
  requestApplePay?(options: ApplePayOptions): Promise<ApplePayResult>;
  tokenizeApplePayStripe?(publishableKey: string): Promise<string>;
  finalizeApplePay?(isOrderPlaced: boolean): void;
  tokenizeCreditCardToStripe(publishableKey: string, card: CardToTokenize): Promise<string>;
  supportsChinaUnionPay?(): Promise<boolean>;
  /** Both give the new state. */
  enableChinaUnionPay?(): Promise<boolean>;
  disableChinaUnionPay?(): Promise<boolean>;
  isInTestFlight?: boolean;
}

/** The native side waits until `postToNative` has answered it under this id. */
export interface NativeRequest<Payload> {
  uuid: string;
  payload: Payload;
}

export type ApplePayUpdate =
  | { type: 'resolveStripePaymentMethod'; tokenId: string }
  | { type: 'paymentMethodCreated'; paymentMethodId: string }
  | {
      type: 'shippingContact';
      isoCountryCode: string;
      state: string;
      city: string;
      postalCode: string;
      street: string;
    }
  | { type: 'shippingMethod'; identifier: string }
  | { type: 'coupon'; code: string };

export interface NativeEvents {
  ApplePayInfoUpdated: NativeRequest<ApplePayUpdate>;
  PictureInPictureRestorePressed: NativeRequest<unknown>;
  PictureInPictureWillStop: unknown;
}

export interface NativeEventSource {
  addListener<Name extends keyof NativeEvents>(
    name: Name,
    handler: (event: NativeEvents[Name]) => void,
  ): { remove(): void };
}
