export const OrderApiControllerExportLiveStreamOrdersAsCSVTargetEnum = {
  Admin: 'admin',
  Seller: 'seller',
} as const;
export type OrderApiControllerExportLiveStreamOrdersAsCSVTargetEnum =
  (typeof OrderApiControllerExportLiveStreamOrdersAsCSVTargetEnum)[keyof typeof OrderApiControllerExportLiveStreamOrdersAsCSVTargetEnum];

export const OrderApiControllerExportLiveStreamOrdersAsCSVShippingMethodEnum = {
  DropshipSupplierProvide: 'dropshipSupplierProvide',
  SellerProvide: 'sellerProvide',
  KestrixProvide: 'kestrixProvide',
  Pickup: 'pickup',
} as const;
export type OrderApiControllerExportLiveStreamOrdersAsCSVShippingMethodEnum =
  (typeof OrderApiControllerExportLiveStreamOrdersAsCSVShippingMethodEnum)[keyof typeof OrderApiControllerExportLiveStreamOrdersAsCSVShippingMethodEnum];
