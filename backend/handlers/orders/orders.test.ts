import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';
import { SendItemStatus } from '@/domain/enums/giveaways';
import { OrderGroupStatus } from '@/domain/enums/orders';
import { freeShippingHandlers } from './freeShipping';
import { giftHandlers } from './gifts';
import { orderHandlers } from './orders';
import { ticketOrderHandlers } from './ordersTickets';

const home = {
  firstName: 'Bo',
  lastName: 'Reyes',
  line1: '1 Elm St',
  city: 'Austin',
  state: 'TX',
  postalCode: '78701',
  country: 'US',
};

const openMarket = (mug: object = {}) => {
  const hub = createHub();
  const { documents, accounts } = hub;
  for (const uid of ['host', 'bo', 'cleo']) {
    accounts.put({ uid });
    documents.set(`profiles/${uid}`, { firstName: uid });
    documents.set(`payments/${uid}/creditCards/visa`, { stripePaymentMethodId: `pm_${uid}` });
  }
  const listing = { name: 'Mug', price: 20, quantity: 2, sellerId: 'host', status: 'active', ...mug };
  documents.set('stores/host', { name: 'Clay', liveStreamId: 'show' });
  documents.set('liveStreams/show', { primary: { userId: 'host' }, shippingMode: ['shipping'] });
  documents.set('liveStreams/replay', { primary: { userId: 'host' } });
  documents.set('privateProfiles/cleo', { defaultAddress: home });
  const places = [
    'liveStreams/show/listings/mug',
    'liveStreams/replay/listings/mug',
    'stores/host/publicListings/mug',
    'stores/host/listings/mug',
  ];
  for (const path of places) documents.set(path, listing);

  const handlers = { ...orderHandlers, ...ticketOrderHandlers, ...giftHandlers, ...freeShippingHandlers };
  const answer = createRouter(handlers, hub, { send: () => {} });
  const ask = async (method: string, path: string, uid: string, body?: object) => {
    const { idToken } = accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) });
    const headers = { authorization: `Bearer ${idToken}` };
    const request = new Request(`http://localhost${path}`, {
      method,
      headers,
      body: JSON.stringify(body),
    });
    return JSON.parse((await (await answer(request)).text()) || '{}');
  };
  const post = (path: string, uid: string, body: object) => ask('POST', path, uid, body);
  const item = { listingId: 'mug', liveStreamId: 'show', quantity: 1, shippingAddress: home };
  const buy = (uid: string, more: object = {}) =>
    post('/v2/orders', uid, { ...item, paymentType: 'credit', stripePaymentMethodId: `pm_${uid}`, ...more });
  const preview = (uid: string, more: object = {}) => post('/v1/orders:preview', uid, { ...item, ...more });
  const stock = () => places.map((path) => documents.get(path)?.quantity);
  const enter = (ticket: string) =>
    post(`/v2/show-events/fair/tickets/${ticket}/orders`, 'bo', {
      paymentType: 'credit',
      stripePaymentMethodId: 'pm_bo',
    });
  return { documents, ask, buy, preview, stock, enter };
};

test('an order ignores the prices and users in the request, and reduces the stock wherever the product is sold', async () => {
  const { documents, buy, preview, stock } = openMarket();
  const forged = { price: 1, total: 1, buyerId: 'cleo', sellerId: 'cleo', salesTaxAmount: 0 };
  const fees = { shippingFee: 5, salesTaxAmount: 1.65, total: 26.65 };
  expect(await preview('bo', forged)).toMatchObject({ ...fees, shipmentGroupStatus: 'master' });
  expect(stock()).toEqual([2, 2, 2, 2]);

  const order = await buy('bo', forged);
  expect(order).toMatchObject({ orderNumber: '1001', total: 26.65, isFirstPurchaseFromSeller: true });
  expect(documents.get(`orders/${order.orderId}`)).toMatchObject({
    buyerId: 'bo',
    sellerId: 'host',
    status: 'created',
    listingSnapshot: { name: 'Mug', price: 20 },
    orderChargeDistribution: { salesTaxAmount: 1.65, shipmentDiscountedShippingFee: 5 },
  });
  expect(stock()).toEqual([1, 1, 1, 1]);
});

test('if two buyers order the last item at once, only one gets it, and the other is told that it is sold out', async () => {
  const { documents, buy, stock } = openMarket({ quantity: 1 });
  const answers = await Promise.all([buy('bo'), buy('cleo')]);
  expect(answers.filter(({ orderId }) => orderId)).toHaveLength(1);
  expect(answers.find(({ error }) => error)?.error.details).toMatchObject([
    { '@type': 'type.googleapis.com/google.rpc.ErrorInfo', reason: 'inventory_sold_out' },
  ]);
  expect([documents.list('orders').length, ...stock()]).toEqual([1, 0, 0, 0, 0]);
});

test('later orders to the same address ship for free, and join the first one’s parcel until it has left', async () => {
  const { documents, buy, preview } = openMarket({ quantity: 9 });
  const { orderId } = await buy('bo');
  const elsewhere = { shippingAddress: { ...home, line1: '2 Oak St' } };
  expect(await preview('bo', elsewhere)).toMatchObject({ shippingFee: 5, shipmentGroupStatus: 'master' });
  expect(await preview('cleo')).toMatchObject({ shippingFee: 5 });
  expect(await preview('bo')).toMatchObject({ shippingFee: 0, masterOrderId: orderId });
  expect(await buy('bo')).toMatchObject({ masterOrderId: orderId, isFirstPurchaseFromSeller: false });
  expect(documents.get(`orders/${orderId}`)).toMatchObject({
    totalQuantitiesIncludeSlaveOrders: 2,
    totalPriceIncludeSlaveOrders: 48.3,
  });
  documents.update(`orders/${orderId}`, { orderGroupStatus: OrderGroupStatus.Fulfilling });
  expect(await buy('bo')).toMatchObject({ shippingFee: 0, masterOrderId: null });
  documents.update(`orders/${orderId}`, { orderGroupStatus: OrderGroupStatus.Canceled });
  expect(await preview('bo')).toMatchObject({ shippingFee: 5 });
});

test('orders share a parcel only if they go to the same address, and never with a gift', async () => {
  const { documents, ask, buy } = openMarket({ quantity: 9 });
  const isFreeTo = (defaultAddress: object, ...extraAddresses: object[]) => {
    documents.set('privateProfiles/bo', { defaultAddress, extraAddresses });
    return ask('GET', '/v1/users/bo:checkFreeShipping?sellerId=host', 'bo');
  };
  const gift = await buy('bo', { recipientId: 'cleo', shippingAddress: undefined });
  await ask('PUT', `/v1/orders/${gift.orderId}:accept-gifting`, 'cleo', {});
  expect(await isFreeTo(home)).toEqual({ freeShipping: false });

  const upstairs = { ...home, line2: 'Apt 2' };
  const orders = [];
  for (const shippingAddress of [home, upstairs, upstairs, home])
    orders.push(await buy('bo', { shippingAddress }));
  expect(orders).toMatchObject([
    { shippingFee: 5, masterOrderId: null },
    { shippingFee: 5, masterOrderId: null },
    { shippingFee: 0, masterOrderId: orders[1].orderId },
    { shippingFee: 0, masterOrderId: orders[0].orderId },
  ]);
  expect(await isFreeTo(upstairs)).toEqual({ freeShipping: true });
  expect(await isFreeTo(upstairs, { ...home, line1: '2 Oak St' })).toEqual({ freeShipping: false });
});

test.each([
  ['the marketplace', {}, 'kestrixProvide'],
  ['the seller', { shippingFee: 3 }, 'sellerProvide'],
])(
  'a gift or sent item that ships free is shipped by %s like other orders, which still cost shipping',
  async (_, listing, shippingMethod) => {
    const { documents, buy } = openMarket({ quantity: 9, ...listing });
    const sent = { fromUserId: 'host', toUserId: 'bo', status: SendItemStatus.PROCESSING };
    documents.set('liveStreams/show/sendItems/prize', { ...sent, listingId: 'mug', quantity: 1, price: 0 });
    const gift = { recipientId: 'cleo', sellerId: 'host', shippingAddress: undefined };
    const isFree = { shippingMethod, total: 0 };
    expect(await buy('host', gift)).toMatchObject(isFree);
    expect(await buy('bo', { sendItemId: 'prize' })).toMatchObject(isFree);
    expect(await buy('bo')).toMatchObject({
      shippingMethod,
      shippingFee: 5,
      masterOrderId: null,
      ...listing,
    });
  },
);

test('a replay sells from the same stock as the store, and a declined gift returns to that stock', async () => {
  const { ask, buy, stock } = openMarket();
  const tooMany = (await buy('bo', { quantity: 3 })).error;
  expect([tooMany.message, tooMany.details]).toEqual(['Only 2 left. Please choose fewer.', []]);
  const gift = await buy('bo', { quantity: 2, recipientId: 'cleo' });
  const fromReplay = () => buy('bo', { liveStreamId: 'replay' });
  expect((await fromReplay()).error?.details).toMatchObject([{ reason: 'inventory_sold_out' }]);
  await ask('PUT', `/v1/orders/${gift.orderId}:cancel`, 'cleo', {});
  await fromReplay();
  expect(stock()).toEqual([1, 1, 1, 1]);
});

test('a buyer cannot exceed the seller’s purchase limit for an item, even with several orders', async () => {
  const { ask, buy } = openMarket({ quantity: 9, maximumPurchaseQuantity: 2 });
  const refused = 'You can buy 2 of this item at most.';
  const tryToBuy = async (quantity: number) => (await buy('bo', { quantity })).error?.message;
  expect([await tryToBuy(3), await tryToBuy(1), await tryToBuy(2)]).toEqual([refused, undefined, refused]);
  const gift = await buy('bo', { recipientId: 'cleo' });
  expect([await tryToBuy(1), (await buy('cleo', { quantity: 2 })).error]).toEqual([refused, undefined]);
  await ask('PUT', `/v1/orders/${gift.orderId}:cancel`, 'cleo', {});
  expect(await tryToBuy(1)).toBeUndefined();
});

test('repeating an order request returns the existing order, even if the product is now sold out', async () => {
  const { documents, ask, buy } = openMarket({ quantity: 1 });
  const request = { requestTrackingID: '17', recipientId: 'cleo', shippingAddress: undefined };
  const { orderId, total } = await buy('bo', request);
  await ask('PUT', `/v1/orders/${orderId}:accept-gifting`, 'cleo', {});
  const again = await buy('bo', request);
  expect(again).toMatchObject({ orderId, total });
  expect(JSON.stringify(again)).not.toContain('Elm St');
  expect((await buy('cleo', { requestTrackingID: '17' })).error.message).toContain('sold out');
  expect(documents.list('orders')).toHaveLength(1);
});

test('a brand partner ships free once the orders in its open box reach the threshold', async () => {
  const { documents, buy, preview } = openMarket({ quantity: 9, dropshipDetails: { supplierId: 'tide' } });
  documents.set('brandPartners/tide', { freeShippingThreshold: 60, openBoxHours: 2 });
  const HOUR = 3_600_000;
  const start = Date.parse('2026-03-01T10:00:00Z');
  const clock = jest.spyOn(Date, 'now').mockReturnValue(start);
  const lacking = (freeShippingDiff: number) => ({
    shippingFee: freeShippingDiff ? 5 : 0,
    dropshipAmounts: {
      freeShippingThreshold: 60,
      freeShippingDiff,
      qualifiedFreeShipping: !freeShippingDiff,
    },
  });
  expect(await preview('bo')).toMatchObject(lacking(40));
  expect(await preview('bo', { quantity: 3 })).toMatchObject(lacking(0));
  expect(await buy('bo', { quantity: 2 })).toMatchObject({ shippingFee: 5 });

  clock.mockReturnValue(start + HOUR);
  expect(await buy('bo')).toMatchObject({ shippingFee: 0 });
  expect(await preview('bo')).toMatchObject({ ...lacking(0), openboxCloseTime: '2026-03-01T12:00:00.000Z' });
  expect(await preview('bo', { shippingAddress: { ...home, line1: '2 Oak St' } })).toMatchObject(lacking(40));
  expect(await preview('cleo')).toMatchObject(lacking(40));

  clock.mockReturnValue(start + 2 * HOUR);
  expect(await preview('bo')).toMatchObject(lacking(40));
  clock.mockRestore();
});

test('an invalid order is refused without reducing the stock', async () => {
  const { documents, buy, stock } = openMarket();
  const wrong = [
    { stripePaymentMethodId: 'pm_cleo' },
    { stripePaymentMethodId: undefined },
    { quantity: -1 },
    { quantity: 0.5 },
    { quantity: 3 },
    { shippingAddress: undefined },
    { shippingAddress: { ...home, city: ' ' } },
    { shippingMethod: 'pickup' },
    { listingId: 'teapot' },
    { liveStreamId: 'nowhere' },
    { recipientId: 'nobody' },
  ];
  const answers = await Promise.all(wrong.map((more) => buy('bo', more)));
  expect(answers.map(({ error }) => typeof error?.message)).toEqual(wrong.map(() => 'string'));
  expect([documents.list('orders'), ...stock()]).toEqual([[], 2, 2, 2, 2]);
});

test('a ticket gives its buyer access to the event, and the purchase limit does not count upgrade tickets', async () => {
  const { documents, enter } = openMarket();
  const ticket = { name: 'Seat', price: 5, active: true, userGroupId: 'fair-guests' };
  documents.set('showEvents/fair', { maximumPurchaseQuantity: 1 });
  documents.set('showEvents/fair/tickets/seat', { ...ticket, quantity: 3 });
  documents.set('showEvents/fair/tickets/front', { ...ticket, upgradeTicket: true });
  documents.set('readonlyProfiles/bo', { userGroupIds: ['everybody'] });
  const answers = [await enter('front'), await enter('seat'), await enter('seat'), await enter('gone')];
  expect(answers.map(({ error }) => error?.status)).toEqual([
    undefined,
    undefined,
    'FAILED_PRECONDITION',
    'NOT_FOUND',
  ]);
  expect(documents.get('readonlyProfiles/bo')).toEqual({ userGroupIds: ['everybody', 'fair-guests'] });
  expect(documents.get('showEvents/fair/tickets/seat')).toMatchObject({ quantity: 2 });
});
