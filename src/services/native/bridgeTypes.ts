export interface ApplePayItem {
  label: string;
  amount: number;
  finalized?: boolean;
}

export interface ApplePayShippingMethod {
  /** A `ShippingMode`. */
  id: string;
  label: string;
  finalized: true;
  amount: number;
  detail?: string;
}

export interface ApplePayOptions {
  /** Whether the sheet also asks for the buyer's contact, and not only for the card. */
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

/** The app's native functions. A build may lack those that are optional, and their callers must do without them. */
export interface NativeBridge {
  /** Responds to the native request with this id. `response` is an empty object if there is nothing to return. */
  postToNative?(requestId: string, response: object): void;
  /** Rejects with the code "cancelled" when the buyer closes the sheet. */
  requestApplePay?(options: ApplePayOptions): Promise<ApplePayResult>;
  tokenizeApplePayStripe?(publishableKey: string): Promise<string>;
  finalizeApplePay?(isOrderPlaced: boolean): void;
  tokenizeCreditCardToStripe(publishableKey: string, card: CardToTokenize): Promise<string>;
  supportsChinaUnionPay?(): Promise<boolean>;
  /** Like `disableChinaUnionPay`, resolves to whether these cards are supported from now on. */
  enableChinaUnionPay?(): Promise<boolean>;
  disableChinaUnionPay?(): Promise<boolean>;
  isInTestFlight?: boolean;
}

/** A request from the native side, which waits until `postToNative` is called with its `uuid`. */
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
