import type { ViewProps } from 'react-native';
import { ShippingMode } from '@/domain/enums/shows';
import type { PurchaseContext } from '@/flows/purchase/context/PurchaseContext';
import { OrderSummary } from './OrderSummary';

interface PurchaseConfirmationPreviewProps extends Pick<ViewProps, 'style'> {
  context: PurchaseContext;
}

/** A purchase that is about to be placed. */
export const PurchaseConfirmationPreview = ({ context, style }: PurchaseConfirmationPreviewProps) => {
  const { fees, shippingAddress: address, activeShippingMode } = context;
  const isSent = activeShippingMode === ShippingMode.Shipping;
  return (
    <OrderSummary
      style={style}
      address={isSent && address ? { title: 'Shipping Information', address } : undefined}
      listing={context.listing}
      variantId={context.variantId}
      quantity={context.quantity}
      subTotal={fees?.subtotal}
      salesTax={fees?.salesTaxAmount}
      shipping={fees?.shippingFee}
      discounts={[fees?.couponDiscountProductAmount, fees?.couponDiscountShippingFeeAmount]}
      total={fees?.total}
    />
  );
};
