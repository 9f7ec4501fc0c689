import type { ViewProps } from 'react-native';
import { getVariantCurrentPrice } from '@/domain/listing/getVariantCurrentPrice';
import type { CreatedOrder } from '@/flows/purchase/order/CreatedOrder';
import { OrderNumber } from './OrderNumber';
import { OrderSummary } from './OrderSummary';

interface PurchaseSuccessOrderInfoProps extends Pick<ViewProps, 'style'> {
  order: CreatedOrder;
  isPickUp?: boolean;
}

const subTotalOf = ({ priceComponents, listingSnapshot, variantId, quantity = 1 }: CreatedOrder) => {
  const price = priceComponents?.listingPrice ?? getVariantCurrentPrice(listingSnapshot ?? {}, variantId);
  return price === undefined ? undefined : price * quantity;
};

export const PurchaseSuccessOrderInfo = ({ order, isPickUp, style }: PurchaseSuccessOrderInfoProps) => {
  const { shippingAddress, pickupAddress, orderChargeDistribution: charges } = order;
  const address = isPickUp ? pickupAddress : shippingAddress;
  return (
    <OrderSummary
      style={style}
      heading={!isPickUp && <OrderNumber order={order} />}
      address={address && { title: isPickUp ? 'Pickup Information' : 'Shipping Information', address }}
      listing={order.listingSnapshot}
      variantId={order.variantId}
      quantity={order.quantity}
      subTotal={subTotalOf(order)}
      salesTax={charges?.salesTaxAmount}
      shipping={charges?.shipmentDiscountedShippingFee ?? 0}
      discounts={[order.couponDiscountProductAmount, order.couponDiscountShippingFeeAmount]}
      total={order.total}
    />
  );
};
