import type { RefundType } from '@/domain/enums/orders';
import { formatDeduction } from './formatDeduction';
import type { Order } from './Order';
import { getOrderListings, getOrderListingsByOrderDetails } from './OrderListing';
import { getOrderSummary } from './OrderSummary';
import { getSingleOrderRefundStatus } from './orderRefunds';
import {
  mainOrderStatusTextSynthesized2,
  orderPickupStatusTextSynthesized,
  orderStatusTextSynthesized,
  richSlaveOrderStatusTextSynthesized,
} from './orderStatusTexts';

type Refund = [units: number | undefined, ...types: RefundType[]];
const threeUnits = (...refunds: Refund[]): Order => ({
  id: 'o',
  status: 'created',
  quantity: 3,
  refunds: refunds.map(([listingQuantity, ...types]) => ({ types, detail: { listingQuantity } })),
});

test.each<[Refund[], string, string]>([
  [[], 'normal', '3 normal'],
  [[[undefined, 'shippingFee']], 'normal', '3 normal'],
  [[[2, 'listing']], 'partiallyRefunded', '1 normal, 2 partiallyRefunded'],
  [
    [
      [1, 'listing'],
      [2, 'cancelListing'],
    ],
    'refunded',
    '3 refunded',
  ],
  [[[1, 'listing', 'cancel']], 'cancelled', '2 normal, 1 cancelled'],
  [
    [
      [2, 'cancel'],
      [2, 'listing'],
    ],
    'partiallyRefunded',
    '2 partiallyRefunded, 2 cancelled',
  ],
])('an order of three units with the refunds %j is %s', (refunds, state, rows) => {
  const order = threeUnits(...refunds);
  expect(getSingleOrderRefundStatus(order)).toBe(state);
  expect(
    getOrderListings(order)
      .map(({ quantity, status }) => `${quantity} ${status}`)
      .join(', '),
  ).toBe(rows);
});

test('an item in the order detail has its own quantity and its first refund status', () => {
  const order = { ...threeUnits(), listingId: 'mug', listingSnapshot: { name: 'Mug' } };
  expect(
    getOrderListingsByOrderDetails({ order, quantity: 2, refundStatus: ['Canceled', 'Refunded'] }),
  ).toMatchObject({
    listing: { id: 'mug', name: 'Mug' },
    quantity: 2,
    status: 'cancelled',
  });
});

test('the status text covers the whole group of orders, and refunds take precedence', () => {
  const [normal, cancelled, refunded] = [threeUnits(), threeUnits([3, 'cancel']), threeUnits([3, 'all'])];
  expect([
    mainOrderStatusTextSynthesized2('processing', 'completed'),
    mainOrderStatusTextSynthesized2(null, 'canceled'),
    orderStatusTextSynthesized(normal, [normal]),
    orderStatusTextSynthesized(cancelled, [normal]),
    orderStatusTextSynthesized(cancelled, [cancelled]),
    orderStatusTextSynthesized(refunded),
    richSlaveOrderStatusTextSynthesized({
      orderGroupCancelStatus: 'PARTIAL_CANCELED',
      orderGroupRefundStatus: 'FULLY_REFUNDED',
    }),
    orderPickupStatusTextSynthesized({}),
    orderPickupStatusTextSynthesized({ pickupStatus: 'canceled' }),
  ]).toEqual([
    'Created',
    'Cancelled',
    'Created',
    'Partially Refunded',
    'Cancelled',
    'Refunded',
    'Partially Cancelled',
    'ORDER RECEIVED',
    'CANCELED',
  ]);
});

test('a legacy order has no net sales', () => {
  const netSales = (isLegacyOrder: boolean) =>
    getOrderSummary({ enrichOrders: [], summaryPrice: { revenue: { subtotal: 7 }, isLegacyOrder } })
      .netSalesSummary?.netSales;
  expect([netSales(false), netSales(true)]).toEqual([7, undefined]);
});

test('the total quantity of a parcel includes all its orders, whichever of them is viewed', () => {
  const joined: Order = { id: 'j', masterOrderId: 'o', quantity: 1, totalQuantitiesIncludeSlaveOrders: 1 };
  const enrichOrders = [
    { order: threeUnits(), quantity: 3, refundStatus: [] },
    { order: joined, quantity: 1, refundStatus: [] },
  ];
  expect(getOrderSummary({ enrichOrders, summaryPrice: {} }).totalQuantities).toBe(4);
});

test.each([
  [3, '-$3.00'],
  [0, '$0.00'],
  [undefined, '--'],
])('a deduction of %s is shown as %s', (amount, text) => {
  expect(formatDeduction(amount)).toBe(text);
});
