import { allHandlers } from '@backend/handlers/allHandlers';
import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';
import type { ChatSession } from '@/api/models/messages';
import { sampleAddress } from '@/domain/address/sampleAddress';
import type { PrivateMessageEventData } from '@/domain/chat/PrivateMessageEventData';

const openMarket = () => {
  const hub = createHub();
  const { documents, accounts } = hub;
  for (const uid of ['ann', 'bo', 'clay']) accounts.put({ uid });
  documents.set('profiles/ann', { firstName: 'Ann', lastName: 'Lee' });
  documents.set('profiles/bo', { firstName: 'Bo' });
  documents.set('profiles/clay', { storeFrontName: 'Clay', userType: 'seller' });
  const told: [to: string, record: PrivateMessageEventData][] = [];
  const answer = createRouter(allHandlers, hub, { send: (to, _event, record) => told.push([to, record]) });
  const request = (uid: string, method: string, path: string, body?: object) => {
    const { idToken } = accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) });
    const headers = { authorization: `Bearer ${idToken}` };
    return answer(new Request(`http://localhost${path}`, { method, headers, body: JSON.stringify(body) }));
  };
  const ask = async (...call: Parameters<typeof request>) => (await request(...call)).json();
  const say = async (from: string, toUserId: string, text: string, more: object = {}) => {
    const message = {
      toUserId,
      clientId: text,
      type: 1,
      text,
      content: '{}',
      ext: '',
      quoteMsg: '',
      ...more,
    };
    return (await request(from, 'POST', '/chat/message', message)).status;
  };
  const history = async (uid: string, query: string) =>
    (await ask(uid, 'GET', `/chat/messages?${query}`)).map(({ text }: PrivateMessageEventData) => text);
  const rows = async (uid: string) =>
    (await ask(uid, 'GET', '/chat/sessions')).data.map(
      (row: ChatSession) => `${row.content} ${row.unreadCount}`,
    );
  return { documents, accounts, pushes: hub.pushes, told, request, ask, say, history, rows };
};

test('a message sent twice reaches its recipient once, and only the two users can read the conversation', async () => {
  const { told, say, history } = openMarket();
  await say('ann', 'clay', 'one', { fromUserId: 'bo' });
  expect(told.map(([to, { fromUserId, sessionId }]) => [to, fromUserId, sessionId])).toEqual([
    ['ann', 'ann', 'ann:clay'],
    ['clay', 'ann', 'ann:clay'],
  ]);

  await say('ann', 'clay', 'one');
  expect(told.slice(2)).toEqual([told[0]]);

  await say('clay', 'ann', 'two');
  await say('ann', 'clay', 'three');
  expect(await history('clay', 'toUserId=ann&limit=2')).toEqual(['three', 'two']);
  expect(await history('ann', 'toUserId=clay&latestMessageId=2')).toEqual(['one']);
  expect(await history('bo', 'toUserId=clay')).toEqual([]);
});

test.each<[string, number, string, { block?: string; type?: number; clientId?: string }]>([
  ['to a user who has blocked the sender', 403, 'clay', { block: 'profiles/clay/blocked/ann' }],
  ['to a user whom the sender has blocked', 403, 'clay', { block: 'profiles/ann/blocked/clay' }],
  ['that pretends to be a system message', 403, 'clay', { type: 0 }],
  ['with a client id that the other user has already used', 409, 'clay', { clientId: 'hello' }],
  ['to an unknown user', 404, 'nobody', {}],
  ['to oneself', 400, 'ann', {}],
])('a message %s is refused', async (_name, status, to, { block, ...more }) => {
  const { documents, told, say } = openMarket();
  await say('clay', 'ann', 'hello');
  if (block) documents.set(block, {});
  expect(await say('ann', to, 'hi', more)).toBe(status);
  expect(told).toHaveLength(2);
});

test('the latest conversation is listed first, and opening its room marks old and new messages as read', async () => {
  const { request, say, rows } = openMarket();
  await say('ann', 'clay', 'one');
  await say('bo', 'clay', 'two');
  await say('ann', 'clay', 'three');
  expect(await rows('clay')).toEqual(['Ann L. 2', 'Bo 1']);
  expect(await rows('ann')).toEqual(['Clay 0']);

  await request('clay', 'POST', '/chat/enterRoom', { targetUserId: 'ann' });
  expect(await rows('clay')).toEqual(['Ann L. 0', 'Bo 1']);
  await say('ann', 'clay', 'four');
  await request('clay', 'POST', '/chat/leaveRoom');
  await say('ann', 'clay', 'five');
  await request('clay', 'POST', '/chat/leaveRoom');
  expect(await rows('clay')).toEqual(['Ann L. 1', 'Bo 1']);
});

test('merging an account moves its conversations to the other account', async () => {
  const { accounts, request, ask, say, rows } = openMarket();
  await say('clay', 'bo', 'welcome');
  await say('bo', 'clay', 'one');
  await say('ann', 'clay', 'two');
  await say('bo', 'ann', 'to myself');
  await say('bo', 'clay', 'three');
  const { idToken: token } = accounts.signIn({ way: 'customToken', token: accounts.customToken('bo') });
  expect((await request('ann', 'POST', '/v1/users/ann:merge', { token })).ok).toBe(true);

  expect(await rows('clay')).toEqual(['Ann L. 3']);
  expect(await rows('ann')).toEqual(['Clay 0']);
  expect(await ask('clay', 'GET', '/chat/messages?toUserId=ann')).toMatchObject([
    ...['three', 'two', 'one'].map((text) => ({ text, fromUserId: 'ann', sessionId: 'ann:clay' })),
    { text: 'welcome', fromUserId: 'clay', toUserId: 'ann' },
  ]);
});

test.each<[Record<string, boolean>, boolean]>([
  [{}, true],
  [{ isMuted: true }, false],
  [{ isCanSendMessageToMe: false }, false],
])('a message to a user with the settings %j sends a push notification: %p', async (switches, isPushed) => {
  const { pushes, told, request, say } = openMarket();
  await request('clay', 'PUT', '/chat/settings', switches);
  await say('ann', 'clay', 'one');
  expect(told.map(([to]) => to)).toContain('clay');
  expect(pushes.trays.has('clay')).toBe(isPushed);
});

test('updating one chat setting keeps the others, and order announcements are off by default for sellers', async () => {
  const { ask } = openMarket();
  const start = {
    isMutedInLive: true,
    isMuted: false,
    isCanSendMessageToMe: true,
    isAutoAnnouncement: false,
  };
  expect(await ask('clay', 'PUT', '/chat/settings', { isMuted: true })).toEqual({ ...start, isMuted: true });
  expect(await ask('ann', 'GET', '/chat/notificationSetting')).toEqual({
    ...start,
    isAutoAnnouncement: true,
  });
});

test('only the buyer and the seller can read the buyer’s statistics in a store', async () => {
  const { documents, request, ask } = openMarket();
  documents.set('orders/1', { buyerId: 'ann', sellerId: 'clay' });
  documents.set('orders/2', { buyerId: 'bo', sellerId: 'clay' });
  for (const [show, userId] of Object.entries({ a: 'clay', b: 'clay', c: 'bo' })) {
    documents.set(`liveStreams/${show}`, { primary: { userId } });
    documents.set(`liveStreams/${show}/viewers/ann`, {});
  }
  const stats = '/v1/stores/clay/buyers/ann:stats';
  for (const uid of ['ann', 'clay'])
    expect(await ask(uid, 'GET', stats)).toEqual({ orders: 1, viewedShows: 2 });
  expect((await request('bo', 'GET', stats)).status).toBe(403);
});

test.each<[string, Record<string, boolean>, string[]]>([
  ['no chat message if the seller has never enabled announcements', {}, []],
  ['a chat message to both users if both want announcements', { clay: true }, ['clay', 'ann']],
  ['no chat message if the buyer has disabled announcements', { clay: true, ann: false }, []],
])('a new order sends %s', async (_name, switches, hearers) => {
  const { documents, told, request } = openMarket();
  documents.set('stores/clay', { name: 'Clay' });
  documents.set('stores/clay/publicListings/mug', { name: 'Mug', price: 20, quantity: 2, status: 'active' });
  documents.set('payments/ann/creditCards/visa', { stripePaymentMethodId: 'pm' });
  for (const [uid, isAutoAnnouncement] of Object.entries(switches))
    await request(uid, 'PUT', '/chat/settings', { isAutoAnnouncement });
  const { status } = await request('ann', 'POST', '/v2/orders', {
    buyerName: 'Ann Lee',
    userAgent: 'test',
    requestTrackingID: 'first',
    listingId: 'mug',
    sellerId: 'clay',
    quantity: 1,
    paymentType: 'credit',
    stripePaymentMethodId: 'pm',
    shippingAddress: sampleAddress,
  });
  expect(status).toBe(200);
  expect(told.map(([to]) => to)).toEqual(hearers);
  for (const [, { content }] of told)
    expect(JSON.parse(String(content))).toMatchObject({
      type: 2,
      content: { buyerId: 'ann', sellerName: 'Clay', orderNumber: '1001' },
    });
});
