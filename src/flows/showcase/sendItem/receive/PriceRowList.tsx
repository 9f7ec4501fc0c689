import { View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { priceFormatter } from '@/domain/listing/priceFormatter';
import type { OrderFees } from '@/flows/purchase/context/PurchaseContext';
import { PriceRow } from '@/flows/purchase/product/PriceRow';

const { format } = priceFormatter;

/** Lists what the receiver pays if they accept the item. */
export const PriceRowList = ({ fees }: { fees: OrderFees | undefined }) => {
  const { rpx } = useResponsiveContext();
  const discount = fees ? fees.couponDiscountShippingFeeAmount + fees.couponDiscountProductAmount : 0;
  return (
    <View
      style={{ padding: rpx(14), paddingTop: rpx(8), borderRadius: rpx(10), backgroundColor: Colors.White }}
    >
      <PriceRow title="Subtotal" subtitle={format(fees?.subtotal)} />
      {!!fees?.salesTaxAmount && <PriceRow title="Tax" subtitle={format(fees.salesTaxAmount)} />}
      <PriceRow title="Shipping" subtitle={format(fees?.shippingFee)} />
      {discount !== 0 && <PriceRow title="Coupon Discount" subtitle={format(-discount)} />}
      <PriceRow bold title="Total" subtitle={format(fees?.total)} />
    </View>
  );
};
