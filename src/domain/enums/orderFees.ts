export {
  OrderItemPriceComponentsListingPriceSourceEnum as ListingPriceSource,
  OrderItemPriceComponentsSalesTaxRecipientEnum as SalesTaxRecipient,
} from '@/api/enums/refunds';
export {
  OrderItemPriceComponentsKestrixShippingFeeSourceEnum as KestrixShippingFeeSource,
  OrderItemPriceComponentsSellerShippingFeeSourceEnum as SellerShippingFeeSource,
  OrderItemPriceComponentsShipmentShippingFeePayerEnum as ShippingFeePayer,
  OrderItemPriceComponentsShippingIntegrationTypeEnum as ShippingIntegrationType,
} from '@/api/enums/shipments';
