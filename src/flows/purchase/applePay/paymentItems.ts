import { getVariantCurrentPrice } from '@/domain/listing/getVariantCurrentPrice';
import type { OrderFees, PurchaseContext } from '@/flows/purchase/context/PurchaseContext';
import type { ApplePayItem } from '@/services/native/bridgeTypes';

const own = 'Zezozoredaz';

/**
 * The lines of the Apple Pay sheet. The last one has the payee's name and the total; without `fees`, the total is an
 * estimate.
 */
export const paymentItems = (
  { storeName, listing, variantId, quantity }: PurchaseContext,
  fees?: OrderFees,
  { useKvrAsMerchantName = false } = {},
): ApplePayItem[] => {
  const merchant = (!useKvrAsMerchantName && storeName) || own;
  if (!fees) {
    const amount = (getVariantCurrentPrice(listing, variantId) ?? 0) * quantity;
    return [listing.name ?? '', merchant].map((label) => ({ label, amount }));
  }
  const { subtotal, total, salesTaxAmount, shippingFee } = fees;
  const discount = fees.couponDiscountProductAmount + fees.couponDiscountShippingFeeAmount;
  const lines = [
    { label: listing.name ?? '', amount: subtotal },
    { label: 'Taxes', amount: salesTaxAmount },
    { label: 'Shipping', amount: shippingFee },
    ...(discount > 0 ? [{ label: 'Coupon Discount', amount: -discount }] : []),
    { label: merchant, amount: total },
  ];
  return lines.map((line) => ({ ...line, finalized: true }));
};
