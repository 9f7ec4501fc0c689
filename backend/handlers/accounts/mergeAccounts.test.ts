import { giftHandlers } from '@backend/handlers/orders/gifts';
import { recommendedStoreHandlers } from '@backend/handlers/search/recommendedStores';
import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';
import { seedMarket } from '@backend/seed/index';
import { GiftingStatus } from '@/api/enums/orderStatuses';
import { mergeAccountHandlers } from './mergeAccounts';
import { userCategoryHandlers } from './userCategories';

const openMarket = () => {
  const hub = createHub();
  const { accounts } = hub;
  accounts.put({ uid: 'apple', email: 'june@example.com', providers: { 'apple.com': 'june' } });
  accounts.put({ uid: 'phone', phoneNumber: '+14155552671' });
  const idTokenOf = (uid: string) =>
    accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) }).idToken;
  const handlers = {
    ...mergeAccountHandlers,
    ...giftHandlers,
    ...recommendedStoreHandlers,
    ...userCategoryHandlers,
  };
  const answer = createRouter(handlers, hub, { send: () => {} });
  const call = async (path: string, uid: string, body?: object, method = body ? 'POST' : 'GET') => {
    const headers = { authorization: `Bearer ${idTokenOf(uid)}` };
    const request = { method, headers, body: body && JSON.stringify(body) };
    const response = await answer(new Request(`http://localhost/v1/${path}`, request));
    const text = await response.text();
    return text ? JSON.parse(text) : response.status;
  };
  return { ...hub, call, idTokenOf };
};

test('merging an account moves its data into the phone account, which keeps its own values', async () => {
  const { documents, accounts, call, idTokenOf } = openMarket();
  documents.set('profiles/apple', { firstName: 'June', username: 'june_park' });
  documents.set('profiles/phone', { firstName: 'Junie' });
  documents.set('profiles/apple/followings/ines', {});
  documents.set('payments/apple/creditCards/visa', { last4: '4242' });
  documents.set('orders/o1', { buyerId: 'apple' });
  documents.set('readonlyProfiles/apple', { userGroupIds: ['everybody', 'fair-guests'] });
  documents.set('readonlyProfiles/apple/ticketOrders/seat', { showEventId: 'fair' });
  documents.set('readonlyProfiles/phone', { userGroupIds: ['everybody', 'show-guests'] });
  const [home, work, parents] = ['1 Elm St', '2 Oak St', '3 Ash St'].map((line1) => ({ line1 }));
  documents.set('privateProfiles/apple', { defaultAddress: work, extraAddresses: [home, parents] });
  documents.set('privateProfiles/phone', { defaultAddress: home, extraAddresses: [] });
  const token = idTokenOf('apple');

  expect(await call('users/phone:merge', 'phone', { token: 'forged' })).toMatchObject({
    error: { status: 'INVALID_ARGUMENT' },
  });
  expect(await call('users/apple:merge', 'phone', { token })).toMatchObject({
    error: { status: 'PERMISSION_DENIED' },
  });
  expect(documents.has('profiles/apple')).toBe(true);

  expect(await call('users/phone:merge', 'phone', { token })).toBe(204);
  expect(documents.get('profiles/phone')).toEqual({ firstName: 'Junie', username: 'june_park' });
  expect(documents.get('orders/o1')?.buyerId).toBe('phone');
  expect(documents.has('payments/phone/creditCards/visa')).toBe(true);
  expect(documents.get('privateProfiles/phone')).toEqual({
    defaultAddress: home,
    extraAddresses: [work, parents],
  });
  expect(documents.has('readonlyProfiles/phone/ticketOrders/seat')).toBe(true);
  expect(documents.get('readonlyProfiles/phone')).toEqual({
    userGroupIds: ['everybody', 'show-guests', 'fair-guests'],
  });
  expect(documents.get('userStats/phone')).toMatchObject({ followingCount: 1 });
  expect([documents.has('profiles/apple'), accounts.get('apple')]).toEqual([false, undefined]);
  expect(accounts.get('phone')).toMatchObject({
    providers: { 'apple.com': 'june' },
    email: 'june@example.com',
  });
});

test('a pending gift can still be accepted after its recipient’s account was merged', async () => {
  const { documents, call, idTokenOf } = openMarket();
  const shippingAddress = { line1: '1 Elm St' };
  documents.set('orders/gift', {
    buyerId: 'ann',
    gifting: { recipientId: 'apple', status: GiftingStatus.Pending },
  });
  documents.set('privateProfiles/apple/reminders/r1', { orderInfo: { orderId: 'gift', shippingAddress } });
  documents.set('sentReferralGifts/mug', { receiverId: 'apple' });
  await call('users/phone:merge', 'phone', { token: idTokenOf('apple') });
  await call('orders/gift:accept-gifting', 'phone', undefined, 'PUT');
  expect(documents.get('orders/gift')).toMatchObject({
    gifting: { recipientId: 'phone', status: GiftingStatus.Accepted },
    shippingAddress,
  });
  expect(documents.get('sentReferralGifts/mug')?.receiverId).toBe('phone');
});

test('a merge replaces every reference to the old account in the seeded data', async () => {
  const market = openMarket();
  const { documents, call, idTokenOf } = market;
  seedMarket(market, { mediaUrl: 'http://market.test/media', now: Date.now() });
  documents.set('liveStreams/kiln/sendItems/cup', { toUserId: 'ada' });
  documents.set('shareplaySessions/tea', { userIds: ['ada', 'june'] });
  const documentsOf = (uid: string) =>
    Object.entries(documents.save()).filter(([path, data]) =>
      new RegExp(`[/"]${uid}["/]`).test(`${path}/${JSON.stringify(data)}`),
    ).length;
  const owned = documentsOf('ada');
  await call('users/apple:merge', 'apple', { token: idTokenOf('ada') });
  expect([documentsOf('ada'), documentsOf('apple')]).toEqual([0, owned]);
});

test('after a merge each follower counts once, and the user does not follow themselves', async () => {
  const { documents, call, idTokenOf } = openMarket();
  for (const following of ['apple/followings/ines', 'phone/followings/ines', 'apple/followings/phone'])
    documents.set(`profiles/${following}`, {});
  for (const followed of ['apple', 'phone']) documents.set(`profiles/olu/followings/${followed}`, {});
  documents.set('profiles/zoe/followings/apple', {});
  documents.set('messages/m', { userIdFrom: 'apple', caption: 'apple' });
  await call('users/phone:merge', 'phone', { token: idTokenOf('apple') });
  expect(documents.get('userStats/phone')).toMatchObject({ followerCount: 2, followingCount: 1 });
  expect(documents.get('userStats/ines')).toMatchObject({ followerCount: 1 });
  expect(documents.get('userStats/olu')).toMatchObject({ followingCount: 1 });
  expect(documents.get('messages/m')).toEqual({ userIdFrom: 'phone', caption: 'apple' });
});

test('an account with a store cannot be merged into another account', async () => {
  const { documents, call, idTokenOf } = openMarket();
  documents.set('stores/apple', { name: 'Orchard' });
  expect(await call('users/phone:merge', 'phone', { token: idTokenOf('apple') })).toMatchObject({
    error: { status: 'FAILED_PRECONDITION' },
  });
  expect(documents.has('stores/apple')).toBe(true);
});

test('recommended stores start with those in the categories that the user likes', async () => {
  const { documents, call } = openMarket();
  for (const id of ['tea', 'bags']) documents.set(`categories/${id}`, { title: id });
  for (const [id, categoryId, followerCount] of [
    ['famous', 'bags', 9],
    ['kettle', 'tea', 1],
    ['teapot', 'tea', 2],
    ['known', 'tea', 5],
  ] as const) {
    documents.set(`stores/${id}`, { name: id });
    documents.set(`userStats/${id}`, { followerCount });
    documents.set(`categorizedResources/${id}`, { resourceType: 'STORE', storeId: id, categoryId });
  }
  documents.set('profiles/phone/followings/known', {});
  const like = (...categoryIds: string[]) => call('users/phone:updateCategory', 'phone', { categoryIds });
  expect(await like('bags', 'nonsense')).toMatchObject({ error: { status: 'INVALID_ARGUMENT' } });
  await like('bags');
  expect(await like('tea')).toBe(204);
  expect(documents.list('categorizedResources', { where: [['userId', '==', 'phone']] })).toHaveLength(1);
  const { stores } = await call('stores:recommend?limit=2', 'phone');
  expect(stores).toMatchObject([{ storeId: 'teapot' }, { storeId: 'kettle' }]);
});
