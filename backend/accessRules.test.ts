import { createHub } from '@backend/hub/hub';
import { openClient, openSignedIn } from '@backend/hub/openClient';
import type { Query } from '@/services/cloud';
import type { QuerySpec } from '@/wire/documents';
import type { Fields } from '@/wire/values';

type Client = Awaited<ReturnType<typeof openSignedIn>>;
type Case = [name: string, act: (client: Client) => Promise<unknown>, whoMay: string];

const read = (path: string) => (client: Client) => client.firestore().doc(path).get();
const list = (path: string) => (client: Client) => client.firestore().collection(path).get();
const find =
  (path: string, ...filters: QuerySpec['where']) =>
  (client: Client) =>
    filters
      .reduce<Query>((query, filter) => query.where(...filter), client.firestore().collection(path))
      .get();
const write = (path: string, data: object) => (client: Client) =>
  client.firestore().doc(path).set(data, { merge: true });
const enter = (path: string) => (client: Client) => client.database().ref(path).update({ state: 'online' });
/** Registers `lastWords` as the server's write on disconnect, then writes `values` to the same branch. */
const writeAfterLastWords = (path: string, lastWords: Fields, values: Fields) => async (client: Client) => {
  await client.database().ref(path).onDisconnect().update(lastWords);
  await client.database().ref(path).update(values);
};

const gift = {
  buyerId: 'noah',
  sellerId: 'seller',
  gifting: { recipientId: 'mia' },
  shippingAddress: { city: 'Portland' },
  totalPriceIncludeSlaveOrders: 33,
  orderChargeDistribution: { listingDiscountedSubTotal: 33 },
};

const cases: Case[] = [
  ['everybody can read a public profile', read('profiles/mia'), 'mia noah seller nobody'],
  ['only the owner of a profile can change its avatar', write('profiles/mia', { avatar: 'new' }), 'mia'],
  ['only the owner of a profile can read whom they have blocked', read('profiles/mia/blocked/noah'), 'mia'],
  [
    'no user can change the user type of a profile',
    write('profiles/mia', { userType: 'verifiedSeller' }),
    '',
  ],
  ['only the owner can read a private profile', read('privateProfiles/mia'), 'mia'],
  [
    'only the owner of a private profile learns that a document below it is missing',
    read('privateProfiles/mia/sessions/none'),
    'mia',
  ],
  [
    'only the owner of a private profile can write a session below it',
    write('privateProfiles/mia/sessions/1', { loggedIn: true }),
    'mia',
  ],
  ['only the owner of a private profile can list its sessions', list('privateProfiles/mia/sessions'), 'mia'],
  ['only the owner can read a read-only profile', read('readonlyProfiles/mia'), 'mia'],
  ['only the buyer can list their ticket orders', list('readonlyProfiles/mia/ticketOrders'), 'mia'],
  ['only the tipper and the recipient can read a tip', read('tippingOrders/1'), 'mia seller'],
  ['no user can list all tips', list('tippingOrders'), ''],
  ['only the owner can read a saved card', read('payments/mia/creditCards/1'), 'mia'],
  ['only the owner can list their saved cards', list('payments/mia/creditCards'), 'mia'],
  ['no user can change a saved card', write('payments/mia/creditCards/1', { last4: '0000' }), ''],
  ['everybody can read a shared link', read('links/1'), 'mia noah seller nobody'],
  ['no user can list the visitors of a shared link', list('links/1/visitors'), ''],
  ['only the inviter can list the users whom they have referred', list('userStats/mia/userReferrals'), 'mia'],
  [
    'only the receiver can search for their referral gifts',
    find('sentReferralGifts', ['receiverId', '==', 'mia']),
    'mia',
  ],
  ['no user can list all referral gifts', list('sentReferralGifts'), ''],
  ['no user can create a referral gift', write('sentReferralGifts/1', { receiverId: 'mia' }), ''],
  [
    'no user can search for support cases, not even for their own',
    find('supportCases', ['userId', '==', 'mia']),
    '',
  ],
  ['only the seller can read a listing in their inventory', read('stores/seller/listings/1'), 'seller'],
  ['only the seller can list the lessons of their store', list('stores/seller/onboardingPushes'), 'seller'],
  ['every signed-in user can read a lesson', read('onboardingPushes/1'), 'mia noah seller'],
  ['no user can list the feedback links', list('feedbackLinks'), ''],
  [
    'everybody can read a listing in a storefront',
    read('stores/seller/publicListings/1'),
    'mia noah seller nobody',
  ],
  [
    'only the seller can read a pickup address of their store',
    read('stores/seller/pickupAddresses/1'),
    'seller',
  ],
  ['only the viewer can read their admission to a live show', read('liveStreams/1/admissions/mia'), 'mia'],
  [
    'only the host and the receiver can read a send item of a live show',
    read('liveStreams/1/sendItems/1'),
    'mia seller',
  ],
  [
    'only the host and the receiver can read a send item of an upcoming show',
    read('upcomingShows/1/sendItems/1'),
    'mia seller',
  ],
  ['no user can change an upcoming show', write('upcomingShows/1', { title: 'Mine' }), ''],
  [
    'only the seller can delete their upcoming show',
    (client) => client.firestore().doc('upcomingShows/1').delete(),
    'seller',
  ],
  ['no user can read a help request', read('helpRequests/1'), ''],
  [
    'only the applicant can read a seller’s application for an event',
    read('showEvents/1/sellerApplications/1'),
    'seller',
  ],
  [
    'only the uploader can search for their video uploads',
    find('videoUploads', ['userId', '==', 'mia']),
    'mia',
  ],
  ['only the applicant can read an application to become a seller', read('appSellerApplications/1'), 'mia'],
  ['everybody can read a public video message', read('messages/public'), 'mia noah seller nobody'],
  [
    'only the sender and the receiver can read a private video message',
    read('messages/private'),
    'mia seller',
  ],
  ['no user can read a chat message', read('chatRooms/mia:seller/messages/1'), ''],
  ['no user can list chat conversations, not even their own', list('chatUsers/mia/sessions'), ''],
  ['no user can read a coupon', read('coupons/1'), ''],
  ['only the buyer can read a coupon that they have redeemed', read('redeemedCoupons/1'), 'mia'],
  ['no user can read a patron of a host', read('patrons/1'), ''],
  ['no user can read a clip', read('clips/1'), ''],
  ['no user can read the stored order of a home feed', read('homeFeedSessions/1'), ''],
  ['no user can read which home feed videos they have seen', read('homeFeedVisits/mia'), ''],
  ['no user can read a document without an access rule', read('diaries/mia'), ''],
  [
    'no user can read a document without an access rule below a public document',
    read('stores/seller/payouts/1'),
    '',
  ],
  [
    'only the giver, the receiver and the seller can read a gift order',
    read('orders/gift'),
    'mia noah seller',
  ],
  ['only the buyer and the seller can read an order', read('orders/1'), 'mia seller'],
  ['no user can list all orders', list('orders'), ''],
  [
    'only the buyer can list the orders that they have placed',
    find('orders', ['buyerId', '==', 'mia']),
    'mia',
  ],
  [
    'no user can search private profiles by e-mail address, even without a match',
    find('privateProfiles', ['email', '>=', 'z']),
    '',
  ],
  ['no user can search coupons by code, even without a match', find('coupons', ['code', '==', 'NONE']), ''],
  [
    'only the receiver can list the gift orders for them',
    find('orders', ['gifting.recipientId', '==', 'mia']),
    'mia',
  ],
  ['no user can change an order', write('orders/1', { price: 0 }), ''],
  [
    'users can file a report only in their own name',
    (client) => client.firestore().collection('reports').add({ reporterId: 'mia' }),
    'mia',
  ],
  [
    'users can store bolts only in their own name',
    (client) => client.firestore().collection('liveStreams/1/favorites').add({ userId: 'mia' }),
    'mia',
  ],
  [
    'every signed-in user can read a SharePlay session by its ID',
    read('shareplaySessions/1'),
    'mia noah seller',
  ],
  ['no user can list all SharePlay sessions', list('shareplaySessions'), ''],
  [
    'users can search only for their own SharePlay sessions',
    find('shareplaySessions', ['userIds', 'array-contains', 'mia']),
    'mia',
  ],
  [
    'users can start a SharePlay session only in their own name',
    write('shareplaySessions/new', { creatorId: 'seller', userIds: ['seller'] }),
    'seller',
  ],
  [
    'no user can start a SharePlay session that includes another user',
    write('shareplaySessions/new', { creatorId: 'mia', userIds: ['mia', 'noah'] }),
    '',
  ],
  [
    'members can remove only themselves from a SharePlay session',
    write('shareplaySessions/ended', { userIds: [] }),
    'seller',
  ],
  ['only a member can end a SharePlay session', write('shareplaySessions/2', { available: false }), 'seller'],
  [
    'no user can reopen a SharePlay session that has ended',
    write('shareplaySessions/ended', { available: true }),
    '',
  ],
  ['only a member can list what a SharePlay session is watching', list('shareplaySessions/1/viewing'), 'mia'],
  [
    'no user can store what a non-member is watching in a SharePlay session',
    write('shareplaySessions/1/viewing/noah', { userId: 'noah' }),
    '',
  ],
  [
    'members can add to the group wishlist of a SharePlay session only in their own name',
    write('shareplaySessions/1/groupWishlist/mia-1-2', { userId: 'mia' }),
    'mia',
  ],
  [
    'no user can add to a group wishlist under another user’s ID',
    write('shareplaySessions/1/groupWishlist/noah-1-2', { userId: 'mia' }),
    '',
  ],
  ['no user can read a report, not even their own', read('reports/1'), ''],
  ['no user can write a document without an access rule', write('shows/1', { title: 'Mine' }), ''],
  ['users can set only their own online status', enter('status/mia/devices/1/a'), 'mia'],
  [
    'only the viewer can change their entry among a live show’s viewers',
    enter('liveStreamViewers/1/noahs'),
    'noah',
  ],
  [
    'users can add only themselves to a live show’s viewers',
    (client) => client.database().ref('liveStreamViewers/1').push().set({ uid: 'mia' }),
    'mia',
  ],
  [
    'users can put only their own ID into a viewer entry that has none yet',
    writeAfterLastWords('upcomingShowViewers/1/new', { at: 1 }, { uid: 'seller' }),
    'seller',
  ],
  [
    'an empty write on disconnect does not let a user change everybody’s online status',
    writeAfterLastWords('status', {}, { 'mia/state': 'away' }),
    '',
  ],
  [
    'a write on disconnect for their own online status does not let a user change another’s',
    writeAfterLastWords('status', { 'noah/state': 'away' }, { 'mia/state': 'away' }),
    '',
  ],
  ['no user can delete the whole realtime database', (client) => client.database().ref('/').set(null), ''],
  [
    'an update at the root of the realtime database can change only the user’s own status',
    (client) => client.database().ref('/').update({ 'status/noah': null }),
    'noah',
  ],
  ['no user can write to a path that contains ".."', write('privateProfiles/mia/../noah', {}), ''],
];

test.each(cases)('database access: %s', async (_name, act, whoMay) => {
  const hub = createHub();
  const { documents } = hub;
  documents.set('profiles/mia', { firstName: 'Mia', userType: 'normal' });
  documents.set('privateProfiles/mia', { email: 'mia@example.com' });
  documents.set('privateProfiles/mia/sessions/0', { loggedIn: true });
  documents.set('orders/1', { buyerId: 'mia', sellerId: 'seller' });
  documents.set('tippingOrders/1', { tipperId: 'mia', recipientId: 'seller' });
  documents.set('orders/2', { buyerId: 'noah', sellerId: 'other' });
  documents.set('orders/gift', gift);
  documents.set('readonlyProfiles/mia/ticketOrders/1', { showEventId: '1' });
  documents.set('payments/mia/creditCards/1', { last4: '4242' });
  documents.set('liveStreams/1/sendItems/1', { fromUserId: 'seller', toUserId: 'mia' });
  documents.set('upcomingShows/1', { userId: 'seller' });
  documents.set('upcomingShows/1/sendItems/1', { fromUserId: 'seller', toUserId: 'mia' });
  documents.set('showEvents/1/sellerApplications/1', { sellerId: 'seller' });
  documents.set('appSellerApplications/1', { userId: 'mia' });
  for (const visibility of ['public', 'private'])
    documents.set(`messages/${visibility}`, { visibility, userIdFrom: 'mia', userIdTo: 'seller' });
  documents.set('redeemedCoupons/1', { buyerId: 'mia' });
  documents.set('shareplaySessions/1', { available: true, userIds: ['mia'] });
  documents.set('shareplaySessions/2', { available: true, userIds: ['seller'] });
  documents.set('shareplaySessions/ended', { available: false, userIds: ['seller'] });
  documents.set('reports/1', { reporterId: 'mia' });
  hub.tree.write('liveStreamViewers/1/noahs', { uid: 'noah' });

  const allowed: string[] = [];
  for (const uid of ['mia', 'noah', 'seller', 'nobody']) {
    const client = uid === 'nobody' ? openClient(hub) : await openSignedIn(hub, uid);
    const run = async () => act(client);
    await run().then(
      () => allowed.push(uid),
      (failure) => expect(failure.code).toMatch(/permission-denied|invalid-argument/),
    );
  }
  expect(allowed.join(' ')).toBe(whoMay);
});

test.each([
  ['the giver of a gift cannot read the address', 'noah', undefined, 33],
  ['the receiver of a gift cannot read the price', 'mia', gift.shippingAddress, undefined],
  ['the seller of a gift can read both', 'seller', gift.shippingAddress, 33],
])('%s', async (_name, uid, address, total) => {
  const hub = createHub();
  hub.documents.set('orders/gift', gift);
  const order = await read('orders/gift')(await openSignedIn(hub, uid));
  expect(order.get('shippingAddress')).toEqual(address);
  for (const price of ['totalPriceIncludeSlaveOrders', 'orderChargeDistribution.listingDiscountedSubTotal'])
    expect(order.get(price)).toBe(total);
});

test('a query can neither filter by concealed fields nor find documents that the user may not read', async () => {
  const hub = createHub();
  hub.documents.set('orders/gift', gift);
  hub.documents.set('messages/a', { visibility: 'private', userIdFrom: 'mia', userIdTo: 'seller' });
  hub.documents.set('messages/b', { visibility: 'public' });
  const giver = await openSignedIn(hub, 'noah');
  const idsOf = async (search: ReturnType<typeof find>) => (await search(giver)).docs.map(({ id }) => id);
  expect(await idsOf(find('orders', ['buyerId', '==', 'noah']))).toEqual(['gift']);
  expect(await idsOf(find('orders', ['buyerId', '==', 'noah'], ['shippingAddress.city', '>=', 'P']))).toEqual(
    [],
  );
  expect(await idsOf(find('messages'))).toEqual(['b']);
});
