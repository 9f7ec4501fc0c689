import { createHub } from '@backend/hub/hub';
import { openClient, openSignedIn } from '@backend/hub/openClient';

type Client = Awaited<ReturnType<typeof openSignedIn>>;
type Case = [name: string, act: (client: Client) => Promise<unknown>, whoMay: string];

const read = (path: string) => (client: Client) => client.firestore().doc(path).get();
const list = (path: string) => (client: Client) => client.firestore().collection(path).get();
const write = (path: string, data: object) => (client: Client) =>
  client.firestore().doc(path).set(data, { merge: true });
const enter = (path: string) => (client: Client) => client.database().ref(path).update({ state: 'online' });

const cases: Case[] = [
  ['reads a public profile', read('profiles/mia'), 'mia noah seller nobody'],
  ['changes the avatar', write('profiles/mia', { avatar: 'new' }), 'mia'],
  ['reads whom mia has blocked', read('profiles/mia/blocked/noah'), 'mia'],
  ['makes itself a seller', write('profiles/mia', { userType: 'verifiedSeller' }), ''],
  ['reads a private profile', read('privateProfiles/mia'), 'mia'],
  ['reads what is missing below another’s private profile', read('privateProfiles/mia/sessions/none'), 'mia'],
  ['writes a session', write('privateProfiles/mia/sessions/1', { loggedIn: true }), 'mia'],
  ['lists sessions', list('privateProfiles/mia/sessions'), 'mia'],
  ['reads an order', read('orders/1'), 'mia seller'],
  ['lists all orders', list('orders'), ''],
  [
    'lists what mia has bought',
    (client) => client.firestore().collection('orders').where('buyerId', '==', 'mia').get(),
    'mia seller',
  ],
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
  ['reads a report', read('reports/1'), ''],
  ['writes where no rule allows it', write('shows/1', { title: 'Mine' }), ''],
  ['goes online as mia', enter('status/mia/devices/1/a'), 'mia'],
  ['changes another viewer’s entry', enter('liveStreamViewers/1/noahs'), 'noah'],
  ['empties the realtime database', (client) => client.database().ref('/').set(null), ''],
  [
    'writes many branches at once',
    (client) => client.database().ref('/').update({ 'status/noah': null }),
    'noah',
  ],
  ['writes to no document at all', write('privateProfiles/mia/../noah', {}), ''],
];

test.each(cases)('who %s', async (_name, act, whoMay) => {
  const hub = createHub();
  const { documents } = hub;
  documents.set('profiles/mia', { firstName: 'Mia', userType: 'normal' });
  documents.set('privateProfiles/mia', { email: 'mia@example.com' });
  documents.set('privateProfiles/mia/sessions/0', { loggedIn: true });
  documents.set('orders/1', { buyerId: 'mia', sellerId: 'seller' });
  documents.set('orders/2', { buyerId: 'noah', sellerId: 'other' });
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
