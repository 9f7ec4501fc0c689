import { paymentItems } from './paymentItems';

const checkout = {
  storeId: 'ines',
  storeName: 'Kiln & Co',
  listing: { id: 'mug', name: 'Mug', price: 20 },
  quantity: 1,
  activeShippingMode: 'shipping',
  isPickupOnly: false,
} as const;
const fees = {
  subtotal: 20,
  shippingFee: 5,
  couponDiscountProductAmount: 3,
  couponDiscountShippingFeeAmount: 1,
  salesTaxAmount: 2,
  total: 23,
};

test('a discount has a line of its own, and the lines add up to the total', () => {
  const context = { ...checkout, coupons: [], usableCoupons: [], shippingModes: [] };
  expect(paymentItems(context, fees).map(({ label, amount }) => [label, amount])).toEqual([
    ['Mug', 20],
    ['Taxes', 2],
    ['Shipping', 5],
    ['Coupon Discount', -4],
    ['Kiln & Co', 23],
  ]);
  const merchantOf = (storeName: string, useKvrAsMerchantName?: boolean) =>
    paymentItems({ ...context, storeName }, fees, { useKvrAsMerchantName }).at(-1)?.label;
  expect([merchantOf(''), merchantOf('Kiln & Co', true)]).toEqual(['Zezozoredaz', 'Zezozoredaz']);
});
