import { trackingFunctions } from '@backend/functions/tracking';
import { allHandlers } from '@backend/handlers/allHandlers';
import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';
import { Timestamp } from '@/wire/values';
import { refundOrder } from './refunds';

const home = {
  firstName: 'Bo',
  lastName: 'Reyes',
  line1: '1 Elm St',
  city: 'Austin',
  state: 'TX',
  postalCode: '78701',
  country: 'US',
  email: 'bo@example.com',
  primaryPhone: '+12025550100',
};

const openStore = (mug: object = {}) => {
  const hub = createHub();
  const { documents, accounts } = hub;
  for (const uid of ['host', 'bo', 'cleo', 'eve']) {
    accounts.put({ uid });
    documents.set(`profiles/${uid}`, { firstName: uid });
    documents.set(`payments/${uid}/creditCards/visa`, { stripePaymentMethodId: `pm_${uid}` });
  }
  documents.set('privateProfiles/cleo', { defaultAddress: { ...home, line1: '9 Oak St' } });
  documents.set('stores/host', { name: 'Clay', shippingMode: ['shipping', 'pickup'], pickupAddress: home });
  documents.set('stores/host/publicListings/mug', { name: 'Mug', price: 19.99, quantity: 20, ...mug });
  const answer = createRouter(allHandlers, hub, { send: () => {} });
  const ask = async (uid: string, path: string, method = 'GET', body?: object) => {
    const { idToken } = accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) });
    const headers = { authorization: `Bearer ${idToken}` };
    const request = new Request(`http://localhost${path}`, { method, headers, body: JSON.stringify(body) });
    return JSON.parse((await (await answer(request)).text()) || '{}');
  };
  const item = {
    buyerName: '',
    userAgent: '',
    requestTrackingID: '',
    sellerId: 'host',
    listingId: 'mug',
    quantity: 1,
    shippingAddress: home,
  };
  const buy = (more: object = {}) =>
    ask('bo', '/v2/orders', 'POST', {
      ...item,
      paymentType: 'credit',
      stripePaymentMethodId: 'pm_bo',
      ...more,
    });
  const detail = (uid: string, id: string) =>
    ask(uid, `/v1/orders/${id}:detail?includeOrdersInSameOrderGroup=true`);
  const rows = async (uid: string, more = '') => {
    const whose = uid === 'host' ? 'stores' : 'users';
    const search = `orders:search?pageNo=1&pageSize=9&groupStatus=master&groupStatus=customer${more}`;
    return (await ask(uid, `/v1/${whose}/${uid}/${search}`)).data.rows;
  };
  const records = (uid: string, id: string, type: string) =>
    ask(uid, `/v1/orders/refunds:detail?orderIds=${id}&type=${type}`);
  return { hub, documents, ask, buy, detail, rows, records };
};
const refundOf = (units: number): Parameters<typeof refundOrder>[2] => ({
  types: ['listing'],
  units,
  withShipping: false,
  reason: '',
  processingFeePayer: 'SELLER',
});

test('orders that share a parcel are listed as one, with the same total as in the order detail', async () => {
  const { documents, ask, buy, detail, rows } = openStore();
  const [first, second] = [await buy(), await buy({ quantity: 3 })];
  expect([first.total, second.total]).toEqual([26.64, 64.92]);
  const row = {
    id: first.orderId,
    totalQuantitiesIncludeSlaveOrders: 4,
    totalPriceIncludeSlaveOrders: 91.56,
  };
  expect(await rows('bo')).toMatchObject([{ ...row, store: { name: 'Clay' } }]);
  expect(await rows('host', '&buyerId=bo')).toMatchObject([row]);
  expect([await rows('host', '&buyerId=eve'), await rows('bo', '&sellerId=eve')]).toEqual([[], []]);

  const bought = await detail('bo', second.orderId);
  expect(bought.enrichOrders).toMatchObject([
    { order: { id: first.orderId } },
    { quantity: 3, refundStatus: [] },
  ]);
  expect(bought.summaryPrice.customer).toEqual({
    listingDiscountedSubTotal: 79.96,
    salesTaxAmount: 6.6,
    shippingFee: 5,
    couponDiscountAmount: 0,
    totalAmount: 91.56,
  });
  expect(bought.summaryPrice.revenue).toBeUndefined();
  // Items and tax, less 6.40 of commission and 3.25 for the two payments.
  expect((await detail('host', first.orderId)).summaryPrice.revenue.subtotal).toBe(76.91);
  expect((await ask('host', '/v1/stores/host/metrics')).revenue).toBe(76.91);
  expect((await ask('bo', '/v1/stores/host/metrics')).revenue).toBe(0);
  expect((await detail('eve', first.orderId)).error.status).toBe('NOT_FOUND');

  documents.update(`orders/${first.orderId}`, { orderGroupStatus: 'completed' });
  expect(await buy()).toMatchObject({ shippingFee: 0, masterOrderId: null });
});

test('refunds unit by unit add up to exactly the amount paid, and only the seller can read their records', async () => {
  const { documents, buy, detail, rows, records } = openStore({ price: 10.01, shippingFee: 0 });
  const { orderId, total } = await buy({ quantity: 3 });
  refundOrder(documents, orderId, refundOf(1));
  expect(await detail('bo', orderId)).toMatchObject({
    enrichOrders: [{ refundStatus: ['PartiallyRefunded'] }],
    summaryPrice: { refund: { subtotal: 10.84 }, customer: { totalAmount: 21.67 } },
  });
  for (const units of [1, 5, 1]) refundOrder(documents, orderId, refundOf(units));
  expect(await rows('bo')).toMatchObject([
    { totalRefundIncludeSlaveOrders: total, orderGroupRefundStatus: 'FULLY_REFUNDED' },
  ]);
  expect((await records('host', orderId, 'refund')).data).toHaveLength(3);
  expect((await records('host', orderId, 'cancel')).data).toEqual([]);
  expect((await records('bo', orderId, 'refund')).error.status).toBe('PERMISSION_DENIED');
  expect(JSON.stringify(await detail('bo', orderId))).not.toContain('Commission');
});

test('when an open box reaches the free-shipping threshold, the shipping fee already paid is refunded once', async () => {
  const { documents, buy, detail } = openStore({ dropshipDetails: { supplierId: 'tide' } });
  documents.set('brandPartners/tide', { freeShippingThreshold: 50, openBoxHours: 2 });
  const { orderId } = await buy();
  const refunded = async () => (await detail('bo', orderId)).summaryPrice.refund;
  await buy();
  expect((await refunded()).subtotal).toBe(0);
  await buy();
  await buy();
  expect(await refunded()).toMatchObject({ shipmentDiscountedShippingFee: 5, subtotal: 5 });
  expect((await detail('host', orderId)).summaryPrice.revenue.adjustment.totalAdjustment).toBe(0);
});

test('the receiver of a gift sees an order that cost nothing, and its giver cannot see the address', async () => {
  const { documents, ask, buy, detail, rows } = openStore();
  const { orderId } = await buy({ recipientId: 'cleo', shippingAddress: undefined });
  await ask('cleo', `/v1/orders/${orderId}:accept-gifting`, 'PUT');
  documents.update(`orders/${orderId}`, { shipment: { labelUrl: 'http://labels.test/9 Oak St' } });
  expect(await rows('cleo')).toEqual([]);
  expect(await rows('cleo', '&allOrders=true')).toMatchObject([
    { id: orderId, totalPriceIncludeSlaveOrders: 0 },
  ]);
  const paid = async (uid: string) => (await detail(uid, orderId)).summaryPrice.customer.totalAmount;
  expect(await Promise.all(['bo', 'cleo', 'host'].map(paid))).toEqual([24.99, 0, 24.99]);
  const knowsAddress = async (uid: string) => JSON.stringify(await detail(uid, orderId)).includes('Oak St');
  expect(await Promise.all(['bo', 'cleo', 'host'].map(knowsAddress))).toEqual([false, true, true]);
});

test('a gift can be shipped or picked up only once it is accepted, and its giver cannot see the tracking number', async () => {
  const { hub, ask, buy, detail } = openStore({ shippingFee: 3 });
  const gift = { recipientId: 'cleo', shippingAddress: undefined };
  const [{ orderId }, pickup] = [await buy(gift), await buy({ ...gift, shippingMethod: 'pickup' })];
  const track = () =>
    trackingFunctions['order-addSellerTracking']?.(
      { orderId, trackingInfo: '1Z9', trackingURL: 'UPS' },
      { uid: 'host', claims: {} },
      hub,
    );
  const { error } = await ask('host', `/v1/orders/${pickup.orderId}:set-pickup-status`, 'POST', {
    pickupStatus: 'processing',
  });
  expect(error.message).toContain('not accepted');
  expect(track).toThrow('not accepted');

  await ask('cleo', `/v1/orders/${orderId}:accept-gifting`, 'PUT');
  track();
  const knowsNumber = async (uid: string) =>
    JSON.stringify([
      await detail(uid, orderId),
      await ask(uid, `/v1/orders/${orderId}:getTrackingRecordsBackwardCompatible`),
    ]).includes('1Z9');
  expect(await Promise.all(['bo', 'cleo'].map(knowsNumber))).toEqual([false, true]);
});

test('declining a gift refunds the giver in full, costs the seller nothing, and makes the coupon usable again', async () => {
  const { documents, ask, buy, detail, rows, records } = openStore();
  documents.set('coupons/hello', {
    type: 'discountAmount',
    discountAmount: 5,
    onlyNewUser: true,
    enabled: true,
    startedAt: Timestamp.fromMillis(0),
    expiredAt: Timestamp.fromMillis(Date.now() + 60_000),
  });
  documents.set('redeemedCoupons/mine', { buyerId: 'bo', couponId: 'hello', used: false });
  const withCoupon = { redeemedCouponIds: ['mine'] };
  const { orderId, total } = await buy({ ...withCoupon, recipientId: 'cleo', shippingAddress: undefined });
  expect(total).toBe(19.99);
  await ask('cleo', `/v1/orders/${orderId}:cancel`, 'PUT', {});
  expect(await rows('bo')).toMatchObject([
    { status: 'canceled', totalRefundIncludeSlaveOrders: total, orderGroupCancelStatus: 'FULLY_CANCELED' },
  ]);
  expect(await detail('host', orderId)).toMatchObject({
    orderGroupRefundStatus: 'Canceled',
    summaryPrice: { customer: { totalAmount: 0 }, revenue: { subtotal: 0, adjustment: { couponAmount: 5 } } },
  });
  expect((await records('host', orderId, 'cancel')).data).toMatchObject([
    { currentQuantity: 1, refund: { shouldRestock: true } },
  ]);
  expect(documents.get('userStats/host')?.productsSold).toBe(0);
  expect(await buy(withCoupon)).toMatchObject({ couponDiscountProductAmount: 5 });
});

test('only the seller can advance a pickup order, one step at a time, and repeating a step does no harm', async () => {
  const { documents, ask, buy } = openStore();
  const { orderId } = await buy({ shippingMethod: 'pickup' });
  const steps = [
    ['bo', 'processing', 'PERMISSION_DENIED'],
    ['host', 'packed', 'FAILED_PRECONDITION'],
    ['host', 'processing'],
    ['host', 'processing'],
    ['host', 'new', 'FAILED_PRECONDITION'],
    ['host', 'packed'],
    ['host', 'finalize', 'FAILED_PRECONDITION'],
    ['host', 'completed'],
    ['bo', 'finalize', 'PERMISSION_DENIED'],
    ['host', 'finalize'],
  ] as const;
  for (const [uid, step, refusal] of steps) {
    const { error } = await (step === 'finalize'
      ? ask(uid, `/v1/orders/${orderId}:finalize`, 'PUT')
      : ask(uid, `/v1/orders/${orderId}:set-pickup-status`, 'POST', { pickupStatus: step }));
    expect([uid, step, error?.status]).toEqual([uid, step, refusal]);
  }
  expect(documents.get(`orders/${orderId}`)).toMatchObject({
    status: 'completed',
    orderGroupStatus: 'completed',
  });
});

test('a pickup order contains the pickup address, but neither the seller’s phone number nor email address', async () => {
  const { documents, buy } = openStore();
  documents.set('stores/host', { name: 'Clay', shippingMode: ['pickup'] });
  documents.set('stores/host/pickupAddresses/studio', { ...home, compareHash: 'x', isDefault: true });
  const { orderId } = await buy({ shippingMethod: 'pickup', shippingAddress: undefined });
  const order = JSON.stringify(documents.get(`orders/${orderId}`)?.pickupAddress);
  expect(order).toContain(home.line1);
  expect(order).not.toMatch(/2025550100|bo@example.com|compareHash/);
});

test('the buyer sees the latest tracking number, and only the seller can set it', async () => {
  const { hub, ask, buy } = openStore({ shippingFee: 3 });
  const { orderId } = await buy();
  const track = (uid: string, trackingInfo: string) => () =>
    trackingFunctions['order-addSellerTracking']?.(
      { orderId, trackingInfo, trackingURL: 'UPS' },
      { uid, claims: {} },
      hub,
    );
  track('host', 'typo')();
  track('host', '1Z9')();
  expect(track('bo', 'forged')).toThrow('Only the seller');
  expect(track('host', ' ')).toThrow('tracking number');
  const records = (uid: string) => ask(uid, `/v1/orders/${orderId}:getTrackingRecordsBackwardCompatible`);
  expect(await records('bo')).toMatchObject({
    records: [{ trackingNumber: '1Z9', trackingUrlProvider: 'UPS' }],
  });
  expect((await records('eve')).error.status).toBe('NOT_FOUND');
});
