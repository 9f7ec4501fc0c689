import { sampleAddress } from '@/domain/address/sampleAddress';
import type { CreatedOrder } from '@/flows/purchase/order/CreatedOrder';

/** Lets a developer see the result pages without buying. */
export const sampleOrder: CreatedOrder = {
  orderId: 'sample',
  orderNumber: '1001',
  sellerId: 'sample',
  isFirstPurchaseFromSeller: true,
  listingSnapshot: { name: 'Speckled Mug', variants: [{ id: 'sand', name: 'Sand', price: 28 }] },
  variantId: 'sand',
  quantity: 2,
  shippingAddress: sampleAddress,
  pickupAddress: { ...sampleAddress, id: 'sample' },
  priceComponents: { listingPrice: 28 },
  couponDiscountProductAmount: 6,
  couponDiscountShippingFeeAmount: 0,
  shippingFee: 5,
  orderChargeDistribution: { salesTaxAmount: 4.13, shipmentDiscountedShippingFee: 5 },
  total: 59.13,
};
