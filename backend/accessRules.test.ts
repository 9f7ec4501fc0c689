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
/** Registers the server's write on disconnect (`lastWords`) for a branch, then writes `values` into it. */
const writeAfterLastWords = (path: string, lastWords: Fields, values: Fields) => async (client: Client) => {
  await client.database().ref(path).onDisconnect().update(lastWords);
  await client.database().ref(path).update(values);
};

const gift = {
  buyerId: 'noah',
  sellerId: 'seller',
  gifting: { recipientId: 'mia' },
  shippingAddress: { city: 'Portland' },
};

const cases: Case[] = [
  ['reads a public profile', read('profiles/mia'), 'mia noah seller nobody'],
  ['changes the avatar', write('profiles/mia', { avatar: 'new' }), 'mia'],
  ['reads whom mia has blocked', read('profiles/mia/blocked/noah'), 'mia'],
  ['makes itself a seller', write('profiles/mia', { userType: 'verifiedSeller' }), ''],
  ['reads a private profile', read('privateProfiles/mia'), 'mia'],
  ['reads what is missing below another’s private profile', read('privateProfiles/mia/sessions/none'), 'mia'],
  ['writes a session', write('privateProfiles/mia/sessions/1', { loggedIn: true }), 'mia'],
  ['lists sessions', list('privateProfiles/mia/sessions'), 'mia'],
  ['reads a read-only profile', read('readonlyProfiles/mia'), 'mia'],
  ['lists mia’s tickets', list('readonlyProfiles/mia/ticketOrders'), 'mia'],
  ['reads mia’s tip', read('tippingOrders/1'), 'mia seller'],
  ['lists all tips', list('tippingOrders'), ''],
  ['reads a saved card', read('payments/mia/creditCards/1'), 'mia'],
  ['lists saved cards', list('payments/mia/creditCards'), 'mia'],
  ['changes a saved card', write('payments/mia/creditCards/1', { last4: '0000' }), ''],
  ['reads a link', read('links/1'), 'mia noah seller nobody'],
  ['lists who has come by a link', list('links/1/visitors'), ''],
  ['lists whom mia has brought', list('userStats/mia/userReferrals'), 'mia'],
  ['finds mia’s free gifts', find('sentReferralGifts', ['receiverId', '==', 'mia']), 'mia'],
  ['lists all free gifts', list('sentReferralGifts'), ''],
  ['gives mia a free gift', write('sentReferralGifts/1', { receiverId: 'mia' }), ''],
  ['finds mia’s support cases', find('supportCases', ['userId', '==', 'mia']), ''],
  ['reads the inventory', read('stores/seller/listings/1'), 'seller'],
  ['lists a store’s lessons', list('stores/seller/onboardingPushes'), 'seller'],
  ['reads a lesson', read('onboardingPushes/1'), 'mia noah seller'],
  ['lists the feedback links', list('feedbackLinks'), ''],
  ['reads the storefront', read('stores/seller/publicListings/1'), 'mia noah seller nobody'],
  ['reads a pickup address', read('stores/seller/pickupAddresses/1'), 'seller'],
  ['reads mia’s admission', read('liveStreams/1/admissions/mia'), 'mia'],
  ['reads an item sent on air', read('liveStreams/1/sendItems/1'), 'mia seller'],
  ['reads an item sent before the show', read('upcomingShows/1/sendItems/1'), 'mia seller'],
  ['changes an announced show', write('upcomingShows/1', { title: 'Mine' }), ''],
  ['deletes an announced show', (client) => client.firestore().doc('upcomingShows/1').delete(), 'seller'],
  ['reads a request for help', read('helpRequests/1'), ''],
  ['reads an application for an event', read('showEvents/1/sellerApplications/1'), 'seller'],
  ['looks for mia’s uploads', find('videoUploads', ['userId', '==', 'mia']), 'mia'],
  ['reads an application to sell', read('appSellerApplications/1'), 'mia'],
  ['reads a public video message', read('messages/public'), 'mia noah seller nobody'],
  ['reads a private video message', read('messages/private'), 'mia seller'],
  ['reads a private message', read('chatRooms/mia:seller/messages/1'), ''],
  ['lists mia’s conversations', list('chatUsers/mia/sessions'), ''],
  ['reads a coupon', read('coupons/1'), ''],
  ['reads a redeemed coupon', read('redeemedCoupons/1'), 'mia'],
  ['reads a patron', read('patrons/1'), ''],
  ['reads a clip', read('clips/1'), ''],
  ['reads what the feed has shown', read('homeFeedSessions/1'), ''],
  ['reads when mia saw the feed', read('homeFeedVisits/mia'), ''],
  ['reads where no rule allows it', read('diaries/mia'), ''],
  ['reads below a public document where no rule allows it', read('stores/seller/payouts/1'), ''],
  ['reads a gift', read('orders/gift'), 'mia noah seller'],
  ['reads an order', read('orders/1'), 'mia seller'],
  ['lists all orders', list('orders'), ''],
  ['lists what mia has bought', find('orders', ['buyerId', '==', 'mia']), 'mia'],
  ['guesses an address, wrongly', find('privateProfiles', ['email', '>=', 'z']), ''],
  ['guesses a code, wrongly', find('coupons', ['code', '==', 'NONE']), ''],
  ['lists the gifts for mia', find('orders', ['gifting.recipientId', '==', 'mia']), 'mia'],
  ['changes an order', write('orders/1', { price: 0 }), ''],
  [
    'files a report as mia',
    (client) => client.firestore().collection('reports').add({ reporterId: 'mia' }),
    'mia',
  ],
  [
    'counts mia’s cheers',
    (client) => client.firestore().collection('liveStreams/1/favorites').add({ userId: 'mia' }),
    'mia',
  ],
  ['reads a share-play session by its id', read('shareplaySessions/1'), 'mia noah seller'],
  ['lists all sessions', list('shareplaySessions'), ''],
  ['finds mia’s sessions', find('shareplaySessions', ['userIds', 'array-contains', 'mia']), 'mia'],
  [
    'starts a session as the seller',
    write('shareplaySessions/new', { creatorId: 'seller', userIds: ['seller'] }),
    'seller',
  ],
  [
    'starts a session for two',
    write('shareplaySessions/new', { creatorId: 'mia', userIds: ['mia', 'noah'] }),
    '',
  ],
  ['throws the seller out of a session', write('shareplaySessions/ended', { userIds: [] }), 'seller'],
  ['ends a session', write('shareplaySessions/2', { available: false }), 'seller'],
  ['revives a session', write('shareplaySessions/ended', { available: true }), ''],
  ['sees what a session watches', list('shareplaySessions/1/viewing'), 'mia'],
  ['watches as noah, who is no member', write('shareplaySessions/1/viewing/noah', { userId: 'noah' }), ''],
  ['wishes as mia', write('shareplaySessions/1/groupWishlist/mia-1-2', { userId: 'mia' }), 'mia'],
  ['wishes in noah’s place', write('shareplaySessions/1/groupWishlist/noah-1-2', { userId: 'mia' }), ''],
  ['reads a report', read('reports/1'), ''],
  ['writes where no rule allows it', write('shows/1', { title: 'Mine' }), ''],
  ['goes online as mia', enter('status/mia/devices/1/a'), 'mia'],
  ['changes another viewer’s entry', enter('liveStreamViewers/1/noahs'), 'noah'],
  [
    'watches as mia',
    (client) => client.database().ref('liveStreamViewers/1').push().set({ uid: 'mia' }),
    'mia',
  ],
  [
    'names the seller in an open entry',
    writeAfterLastWords('upcomingShowViewers/1/new', { at: 1 }, { uid: 'seller' }),
    'seller',
  ],
  [
    'opens all presence with empty last words',
    writeAfterLastWords('status', {}, { 'mia/state': 'away' }),
    '',
  ],
  [
    'opens all presence with last words for its own',
    writeAfterLastWords('status', { 'noah/state': 'away' }, { 'mia/state': 'away' }),
    '',
  ],
  ['empties the realtime database', (client) => client.database().ref('/').set(null), ''],
  [
    'writes many branches at once',
    (client) => client.database().ref('/').update({ 'status/noah': null }),
    'noah',
  ],
  ['writes to no document at all', write('privateProfiles/mia/../noah', {}), ''],
];

test.each(cases)('the access rules decide who %s', async (_name, act, whoMay) => {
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
  ['noah', undefined],
  ['mia', gift.shippingAddress],
  ['seller', gift.shippingAddress],
])('the shipping address of a gift, as read by %s, is %j', async (uid, address) => {
  const hub = createHub();
  hub.documents.set('orders/gift', gift);
  const order = await read('orders/gift')(await openSignedIn(hub, uid));
  expect(order.get('shippingAddress')).toEqual(address);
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
