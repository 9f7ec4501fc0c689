import { createHub } from '@backend/hub/hub';
import { openSignedIn } from '@backend/hub/openClient';
import { createRouter } from '@backend/rest/router';
import { ReminderType } from '@/domain/enums/orders';
import { giftHandlers } from './gifts';
import { orderHandlers } from './orders';

const home = { firstName: 'Cleo', line1: '1 Elm St', compareHash: 'home' };

const openShow = () => {
  const hub = createHub();
  const { documents, accounts } = hub;
  for (const uid of ['host', 'bo', 'cleo']) {
    accounts.put({ uid });
    documents.set(`profiles/${uid}`, { username: uid });
    documents.set(`payments/${uid}/creditCards/visa`, { stripePaymentMethodId: `pm_${uid}` });
  }
  documents.set('stores/host', { name: 'Clay' });
  documents.set('liveStreams/show', { primary: { userId: 'host' } });
  documents.set('liveStreams/show/listings/mug', { name: 'Mug', price: 20, quantity: 2, status: 'active' });
  const answer = createRouter({ ...orderHandlers, ...giftHandlers }, hub, { send: () => {} });
  const ask = async (uid: string, method: string, path: string, body: object = {}) => {
    const { idToken } = accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) });
    const headers = { authorization: `Bearer ${idToken}` };
    const request = new Request(`http://localhost${path}`, { method, headers, body: JSON.stringify(body) });
    return JSON.parse((await (await answer(request)).text()) || '{}');
  };
  const give = (uid: string, recipientId: string, more: object = {}) =>
    ask(uid, 'POST', '/v2/orders', {
      listingId: 'mug',
      liveStreamId: 'show',
      quantity: 1,
      recipientId,
      paymentType: 'credit',
      stripePaymentMethodId: `pm_${uid}`,
      ...more,
    });
  const reminders = (uid: string, type: ReminderType) =>
    documents
      .list(`privateProfiles/${uid}/reminders`, { where: [['type', '==', type]] })
      .map(({ data }) => data);
  const movesTo = () => documents.set('privateProfiles/cleo', { defaultAddress: home });
  return {
    hub,
    ask,
    give,
    reminders,
    movesTo,
    stock: () => documents.get('liveStreams/show/listings/mug')?.quantity,
  };
};

test('a user without an address is asked once to add one, and cannot receive a gift until then', async () => {
  const { hub, ask, give, reminders, movesTo } = openShow();
  const check = () => ask('bo', 'POST', '/v1/users/cleo:ensure-address');
  expect(await check()).toEqual({ haveAddress: false });
  expect(await check()).toEqual({ haveAddress: false });
  expect((await give('bo', 'cleo')).error.message).toContain('cleo needs to add a shipping address');
  expect(hub.documents.list('orders')).toEqual([]);
  expect(reminders('cleo', ReminderType.GiftRecipientAddressRequired)).toHaveLength(1);
  expect(await ask('cleo', 'POST', '/v1/users/cleo:ensure-address')).toEqual({ haveAddress: false });

  movesTo();
  expect(await check()).toEqual({ haveAddress: true });
  expect((await give('bo', 'bo')).error.message).toContain('yourself');
});

test('an accepted gift is shipped to the receiver’s address, which is hidden from the giver', async () => {
  const { hub, ask, give, reminders, movesTo } = openShow();
  movesTo();
  const { orderId } = await give('bo', 'cleo');
  expect(reminders('cleo', ReminderType.GiftCreated)).toMatchObject([
    { processed: false, orderInfo: { orderId, senderId: 'bo', liveStreamId: 'show', shippingAddress: home } },
  ]);
  const accept = (uid: string) => ask(uid, 'PUT', `/v1/orders/${orderId}:accept-gifting`);
  expect((await accept('bo')).error).toBeDefined();
  await accept('cleo');
  const addressFor = async (uid: string) => {
    const client = await openSignedIn(hub, uid);
    const order = await client.firestore().collection('orders').doc(orderId).get();
    return (order.data() as { shippingAddress?: object }).shippingAddress;
  };
  expect([await addressFor('cleo'), await addressFor('host'), await addressFor('bo')]).toEqual([
    home,
    home,
    undefined,
  ]);
  expect((await ask('cleo', 'PUT', `/v1/orders/${orderId}:cancel`)).error.message).toContain('accepted');
});

test('declining a gift returns it to stock, and notifies the giver without revealing the receiver’s address', async () => {
  const { ask, give, reminders, movesTo, stock } = openShow();
  movesTo();
  const { orderId } = await give('host', 'cleo', {
    liveStreamId: undefined,
    sellerId: 'host',
    stripePaymentMethodId: undefined,
    source: { type: 'STORE', storeId: 'host', liveStreamId: 'show' },
  });
  expect(stock()).toBe(1);
  const decline = () => ask('cleo', 'PUT', `/v1/orders/${orderId}:cancel`);
  await decline();
  expect(stock()).toBe(2);
  const [told] = reminders('host', ReminderType.GiftRejected);
  expect(told).toMatchObject({
    orderInfo: { orderId, liveStreamId: 'show', recipient: { username: 'cleo' } },
  });
  expect(JSON.stringify(told)).not.toContain('Elm St');
  expect((await decline()).error.message).toBe('can not cancel order for status: canceled');
});
