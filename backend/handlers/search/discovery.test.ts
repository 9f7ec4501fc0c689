import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';
import { Timestamp } from '@/wire/values';
import { discoveryHandlers } from './discovery';
import { recommendedStoreHandlers } from './recommendedStores';
import { showSearchHandlers } from './showSearch';

const HOUR = 3_600_000;

const openMarket = () => {
  const hub = createHub();
  const { documents, accounts } = hub;
  const live = (id: string, host: string, fields: object = {}, status: object = {}) => {
    documents.set(`liveStreams/${id}`, {
      title: `${id} live`,
      permission: 'all',
      primary: {
        userId: host,
        profile: { storeFrontName: `${host}'s shop` },
        status: { initialized: true, finished: false, aborted: false, ...status },
      },
      ...fields,
    });
  };
  const upcoming = (id: string, host: string, hours: number, fields: object = {}) =>
    documents.set(`upcomingShows/${id}`, {
      title: `${id} soon`,
      permission: 'all',
      available: true,
      userId: host,
      user: { storeFrontName: `${host}'s shop` },
      startsAt: Timestamp.fromMillis(Date.now() + hours * HOUR),
      ...fields,
    });
  const handlers = { ...discoveryHandlers, ...showSearchHandlers, ...recommendedStoreHandlers };
  const answer = createRouter(handlers, hub, { send: () => {} });
  const get = async (path: string, uid?: string) => {
    const headers = new Headers();
    if (uid) {
      accounts.put({ uid });
      const { idToken } = accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) });
      headers.set('authorization', `Bearer ${idToken}`);
    }
    return (await answer(new Request(`http://localhost/v1/${path}`, { headers }))).json();
  };
  type Row = { liveStream?: { id: string }; upcomingShow?: { id: string } };
  const search = async (filter = '', uid?: string) => {
    const { data, total } = await get(`shows:search?pageNo=1&pageSize=50${filter}`, uid);
    const ids = data.rows.map(({ liveStream, upcomingShow }: Row) => (liveStream ?? upcomingShow)?.id);
    return { ids, total };
  };
  return { documents, live, upcoming, get, search };
};

test('the show search lists live and upcoming shows, adds follower-only ones, and leaves out blocked hosts', async () => {
  const { documents, live, upcoming, search } = openMarket();
  live('quiet', 'ann');
  live('crowded', 'bo');
  documents.set('publicLiveStreamStates/crowded', { activeViewer: 90 });
  live('over', 'bo', {}, { finished: true });
  live('practice', 'bo', { permission: 'no-one' });
  live('friends', 'cy', { permission: 'follower' });
  live('market-only', 'ann', { eventId: 'market' });
  upcoming('tomorrow', 'ann', 20);
  upcoming('tonight', 'cy', 3);
  upcoming('started', 'bo', 1, { liveStreamId: 'crowded' });
  upcoming('missed', 'bo', -1);

  expect(await search()).toEqual({ ids: ['crowded', 'quiet', 'tonight', 'tomorrow'], total: 4 });
  documents.set('profiles/dee/followings/cy', {});
  documents.set('profiles/dee/blocked/ann', {});
  expect((await search('', 'dee')).ids).toEqual(['crowded', 'friends', 'tonight']);
  expect((await search("&query=CY's")).ids).toEqual(['tonight']);
});

test('gated shows are listed last, and the search returns them only to users who may enter', async () => {
  const { documents, live, upcoming, get, search } = openMarket();
  live('holders', 'ann', { isNftGated: true });
  live('members', 'bo', { isPatreonGated: true });
  live('open', 'cy');
  upcoming('tonight', 'cy', 3);
  documents.set('publicLiveStreamStates/holders', { activeViewer: 90 });

  const { data } = await get('discovery/discovery-row-shows');
  expect(data.map((show: Record<string, string>) => show.liveStreamId ?? show.upcomingShowId)).toEqual([
    'open',
    'tonight',
    'holders',
    'members',
  ]);
  documents.set('liveStreams/holders/admissions/dee', {});
  expect((await search()).ids).toEqual(['open', 'tonight']);
  expect((await search('', 'dee')).ids).toEqual(['holders', 'open', 'tonight']);
  expect((await search('', 'bo')).ids).toEqual(['members', 'open', 'tonight']);
});

test('a category and an event list only their own shows', async () => {
  const { documents, live, upcoming, get, search } = openMarket();
  documents.set('categoryDiscoveryRows/row', {
    title: 'Style',
    urlCode: 'style',
    categoryIds: ['bags'],
    enabled: true,
    sort: 1,
  });
  documents.set('categorizedResources/a', { categoryId: 'bags', upcomingShowId: 'satchels' });
  documents.set('categorizedResources/b', { categoryId: 'bags', storeId: 'bo' });
  documents.set('categorizedResources/c', { categoryId: 'toys', storeId: 'ann' });
  live('trains', 'ann', { eventId: 'market' });
  live('belts', 'bo');
  upcoming('satchels', 'ann', 3);
  upcoming('trains-again', 'ann', 5, { eventId: 'market' });

  expect(await get('discovery/category-rows')).toEqual({
    data: [{ categoryRowId: 'row', title: 'Style', urlCode: 'style' }],
  });
  expect((await search('&categoryRowId=row')).ids).toEqual(['belts', 'satchels']);
  expect((await search('&categoryRowId=no-such-row')).ids).toEqual([]);
  const { data } = await get('discovery/discovery-row-shows?eventId=market');
  expect(data).toMatchObject([{ liveStreamId: 'trains' }, { upcomingShowId: 'trains-again' }]);
});

test('featured stores and events are returned in their current state', async () => {
  const { documents, live, get } = openMarket();
  ['ann', 'bo', 'cy'].forEach((id, position) => {
    documents.set(`stores/${id}`, { name: `${id}'s shop`, profile: {} });
    documents.set(`featuredStores/${id}`, {
      userId: id,
      position: -position,
      store: { name: 'an old copy' },
    });
  });
  live('pots', 'bo');
  documents.set('profiles/dee/blocked/cy', {});
  const stores = async (uid?: string) => (await get('discovery/our-picks-for-you?limit=2', uid)).data;
  expect(await stores()).toMatchObject([{ id: 'cy' }, { id: 'bo', name: "bo's shop", liveStreamId: 'pots' }]);
  expect((await stores('dee')).map(({ id }: { id: string }) => id)).toEqual(['bo', 'ann']);

  const event = (id: string, from: number, to: number, fields: object = {}) =>
    documents.set(`showEvents/${id}`, {
      active: true,
      isClosed: false,
      sortedAt: Timestamp.fromMillis(from),
      startedAfter: Timestamp.fromMillis(Date.now() + from * HOUR),
      endedBefore: Timestamp.fromMillis(Date.now() + to * HOUR),
      ...fields,
    });
  event('over', -9, -1);
  event('now', -2, 2);
  event('soon', 2, 4);
  event('closed', 3, 4, { isClosed: true });
  expect((await get('discovery/featured-events')).data).toMatchObject([
    { id: 'now', isLive: true },
    { id: 'soon', isLive: false },
  ]);
});

test('a recommended store includes its current shows, but no finished or practice shows', async () => {
  const { documents, live, upcoming, get } = openMarket();
  documents.set('stores/ann', { liveStream: { id: 'over' }, upcomingShow: { id: 'practice' } });
  live('over', 'ann', {}, { finished: true });
  upcoming('practice', 'ann', 1, { permission: 'no-one' });
  documents.set('stores/bo', {});
  live('pots', 'bo');
  upcoming('tonight', 'bo', 3);
  const [ann, bo] = (await get('stores:recommend?limit=2')).stores;
  expect(ann).toEqual({ storeId: 'ann' });
  expect(bo).toMatchObject({ liveStream: { id: 'pots' }, upcomingShow: { id: 'tonight' } });
});

test('a long search result is split into pages', async () => {
  const { upcoming, get } = openMarket();
  for (let hours = 1; hours <= 75; hours++) upcoming(`show-${hours}`, 'ann', hours);
  const lengths: number[] = [];
  const seen = new Set<string>();
  for (const pageNo of [1, 2, 3, 4]) {
    const { data, total } = await get(`shows:search?pageNo=${pageNo}&pageSize=30`);
    expect(total).toBe(75);
    lengths.push(data.rows.length);
    for (const { upcomingShow } of data.rows) seen.add(upcomingShow.id);
  }
  expect([lengths, seen.size]).toEqual([[30, 30, 15, 0], 75]);
});
