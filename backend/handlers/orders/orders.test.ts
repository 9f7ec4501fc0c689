import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';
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
  const places = [
    'liveStreams/show/listings/mug',
    'stores/host/publicListings/mug',
    'stores/host/listings/mug',
  ];
  for (const path of places) documents.set(path, listing);

  const answer = createRouter({ ...orderHandlers, ...ticketOrderHandlers }, hub, { send: () => {} });
  const post = async (path: string, uid: string, body: object) => {
    const { idToken } = accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) });
    const headers = { authorization: `Bearer ${idToken}` };
    const request = new Request(`http://localhost${path}`, {
      method: 'POST',
      headers,
      body: JSON.stringify(body),
    });
    return (await answer(request)).json();
  };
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
  return { documents, buy, preview, stock, enter };
};

test('price, fees and parties are the server’s; the product goes from every place that sells it', async () => {
  const { documents, buy, preview, stock } = openMarket();
  const forged = { price: 1, total: 1, buyerId: 'cleo', sellerId: 'cleo', salesTaxAmount: 0 };
  const fees = { shippingFee: 5, salesTaxAmount: 1.65, total: 26.65 };
  expect(await preview('bo', forged)).toMatchObject({ ...fees, shipmentGroupStatus: 'master' });
  expect(stock()).toEqual([2, 2, 2]);

  const order = await buy('bo', forged);
  expect(order).toMatchObject({ orderNumber: '1001', total: 26.65, isFirstPurchaseFromSeller: true });
  expect(documents.get(`orders/${order.orderId}`)).toMatchObject({
    buyerId: 'bo',
    sellerId: 'host',
    status: 'created',
    listingSnapshot: { name: 'Mug', price: 20 },
    orderChargeDistribution: { salesTaxAmount: 1.65, shipmentDiscountedShippingFee: 5 },
  });
  expect(stock()).toEqual([1, 1, 1]);
});

test('of two buyers who want the last one, the second learns that it is gone', async () => {
  const { documents, buy, stock } = openMarket({ quantity: 1 });
  const answers = await Promise.all([buy('bo'), buy('cleo')]);
  expect(answers.filter(({ orderId }) => orderId)).toHaveLength(1);
  expect(answers.find(({ error }) => error)?.error.details).toMatchObject([
    { '@type': 'type.googleapis.com/google.rpc.ErrorInfo', reason: 'inventory_sold_out' },
  ]);
  expect([documents.list('orders').length, ...stock()]).toEqual([1, 0, 0, 0]);
});

test('a second order joins the first one’s parcel, unless it goes elsewhere', async () => {
  const { documents, buy, preview } = openMarket();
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
});

test('what can’t be sold so is refused, and nothing is taken', async () => {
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
  expect([documents.list('orders'), ...stock()]).toEqual([[], 2, 2, 2]);
});

test('a ticket admits its buyer; the event limits how many each may have, upgrades aside', async () => {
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
