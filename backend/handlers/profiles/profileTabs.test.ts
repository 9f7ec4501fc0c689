import { allHandlers } from '@backend/handlers/allHandlers';
import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';
import { Timestamp } from '@/wire/values';

const hub = createHub();
const { documents, accounts } = hub;
const answer = createRouter(allHandlers, hub, { send: () => {} });
const ask = async (path: string, token?: string) => {
  const headers: HeadersInit = token ? { authorization: `Bearer ${token}` } : {};
  return (await answer(new Request(`http://localhost/v1/${path}`, { headers }))).json();
};

documents.set('stores/moss', { name: 'Moss & Clay' });
for (const [id, permission, finished] of [
  ['rehearsal', 'no-one', false],
  ['first', 'all', true],
  ['second', 'all', true],
  ['test-run', 'no-one', true],
] as const)
  documents.set(`liveStreams/${id}`, {
    permission,
    masterPlaylist: finished ? `${id}.m3u8` : undefined,
    createdAt: Timestamp.fromMillis(id.length),
    primary: { userId: 'moss', status: { initialized: true, finished, aborted: false } },
  });
documents.set('clips/raw', { sellerId: 'moss', metaData: { status: 'uploaded', isPrivate: false } });

test('a store’s tabs count practice shows only for their seller, and unfinished clips for nobody', async () => {
  accounts.put({ uid: 'moss' });
  const { idToken } = accounts.signIn({ way: 'customToken', token: accounts.customToken('moss') });
  expect(await ask('stores/moss/tab-stats')).toEqual({
    hasStorefrontListings: false,
    hasClips: false,
    hasReviews: false,
    hasLiveShows: false,
    hasUpcomingShows: false,
    hasLiveRecordings: true,
  });
  expect(await ask('stores/moss/tab-stats', idToken)).toMatchObject({ hasLiveShows: true, hasClips: false });
  const { data, total } = await ask('replay-live-streams:search?pageNo=1&pageSize=1&userId=moss');
  expect([data.rows.map(({ id }: { id: string }) => id), total]).toEqual([['second'], 2]);
});

test('the stores that a user bought from are listed once each, latest purchase first', async () => {
  for (const id of ['moss', 'kicks']) documents.set(`profiles/${id}`, { storeFrontName: id.toUpperCase() });
  documents.set('stores/kicks', {});
  ['moss', 'kicks', 'gone', 'moss'].forEach((sellerId, day) => {
    documents.add('orders', { buyerId: 'ada', sellerId, createdAt: Timestamp.fromMillis(day) });
  });
  const { rows } = await ask('users/ada/purchased-stores:search?size=200');
  expect(rows).toEqual([
    { id: 'moss', storeFrontName: 'MOSS' },
    { id: 'kicks', storeFrontName: 'KICKS' },
  ]);
});
