import type { WordOf } from './WordOf';

export const ShippingMode = { Shipping: 'shipping', Pickup: 'pickup' } as const;
export type ShippingMode = WordOf<typeof ShippingMode>;
export {
  ShippingMode as CreateLiveStreamRequestShippingModeEnum,
  ShippingMode as EditLiveStreamRequestShippingModeEnum,
  ShippingMode as GetShippingModeResponseShippingModeEnum,
  ShippingMode as LiveStreamItemShippingModeEnum,
  ShippingMode as LiveStreamItemWithIdShippingModeEnum,
  ShippingMode as SearchLiveStreamItemShippingModeEnum,
  ShippingMode as StoreShippingModeEnum,
  ShippingMode as UpdateShippingModeRequestShippingModeEnum,
};

export const RequestedShippingMethod = {
  DropshipSupplierProvide: 'dropshipSupplierProvide',
  SellerProvide: 'sellerProvide',
  KestrixProvide: 'kestrixProvide',
  Pickup: 'pickup',
} as const;
export type RequestedShippingMethod = WordOf<typeof RequestedShippingMethod>;
export {
  RequestedShippingMethod as CreateOrderDtoShippingMethodEnum,
  RequestedShippingMethod as CreateOrderDtoV2ShippingMethodEnum,
  RequestedShippingMethod as PreviewOrderDtoShippingMethodEnum,
  RequestedShippingMethod as OrderApiControllerExportLiveStreamOrdersAsCSVShippingMethodEnum,
  RequestedShippingMethod as SearchApiControllerSearchOrdersShippingMethodEnum,
};

export const ShippingMethod = {
  SellerProvide: 'sellerProvide',
  KestrixProvide: 'kestrixProvide',
  Pickup: 'pickup',
  DropshipSupplierProvide: 'dropshipSupplierProvide',
} as const;
export type ShippingMethod = WordOf<typeof ShippingMethod>;
export {
  ShippingMethod as CreateOrderResponseShippingMethodEnum,
  ShippingMethod as OrderItemShippingMethodEnum,
  ShippingMethod as OrderItemPriceComponentsShipmentShippingMethodEnum,
  ShippingMethod as OrderItemWithIdShippingMethodEnum,
  ShippingMethod as PreviewOrderResponseShipmentShippingMethodEnum,
  ShippingMethod as RichOrderItemShippingMethodEnum,
  ShippingMethod as RichOrderItemDetailShippingMethodEnum,
};
