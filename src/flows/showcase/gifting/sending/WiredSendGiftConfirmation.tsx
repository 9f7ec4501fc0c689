import type { SendGiftConfirmationParams } from '@/flows/purchase/confirm/SendGiftConfirmationParams';
import { TaxRatesMayVary } from '@/flows/purchase/product/PriceRow';
import { SendGiftConfirmation } from './SendGiftConfirmation';
import { useConfirmGift } from './useConfirmGift';

/** The page on which a viewer pays for a gift. */
const WiredSendGiftConfirmation = (gift: SendGiftConfirmationParams) => {
  const { listing, receiver, paymentMethod, orderFees, context } = gift;
  const discount = orderFees.couponDiscountProductAmount + orderFees.couponDiscountShippingFeeAmount;
  return (
    <SendGiftConfirmation
      listing={listing}
      target={receiver}
      paymentMethod={paymentMethod}
      breakDowns={[
        { title: 'Subtotal', number: orderFees.subtotal },
        { title: 'Shipping Estimate', number: orderFees.shippingFee },
        ...(discount > 0 ? [{ title: 'Coupon Discount', number: -discount }] : []),
        { title: 'Taxes', number: () => <TaxRatesMayVary /> },
        { title: 'Total', number: orderFees.total, strong: true },
      ]}
      disabled={!context.fees}
      onConfirm={useConfirmGift(gift)}
    />
  );
};
export default WiredSendGiftConfirmation;
