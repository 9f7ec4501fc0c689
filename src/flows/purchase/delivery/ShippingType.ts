/** The kinds of shipping that the page about shipping fees explains. */
export enum ShippingType {
  KvrFlatRateShipping = 0,
  SingleItemShipping = 1,
}
