import { allHandlers } from '@backend/handlers/allHandlers';
import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';
import { Timestamp } from '@/wire/values';

const hub = createHub();
const { documents } = hub;
const answer = createRouter(allHandlers, hub, { send: () => {} });

const person = (id: string, profile: object, followerCount = 0) => {
  documents.set(`profiles/${id}`, { username: id, userType: 'verifiedSeller', ...profile });
  documents.set(`userStats/${id}`, { followerCount });
};
person('moss', { storeFrontName: 'Moss & Clay', firstName: 'Ines' }, 3);
person('mossy', { storeFrontName: 'Little Moss', firstName: 'Bo' }, 8);
person('moses', { firstName: 'Moss', userType: 'normal' }, 9);
const seller = { permission: 'all', user: documents.get('profiles/moss'), userId: 'moss' };
documents.set('liveStreams/kiln', {
  title: 'Kiln opening',
  permission: 'all',
  primary: {
    userId: 'moss',
    profile: documents.get('profiles/moss'),
    status: { initialized: true, finished: false, aborted: false },
  },
});
const inAnHour = Timestamp.fromMillis(Date.now() + 3_600_000);
documents.set('upcomingShows/glaze', { ...seller, title: 'Glaze', available: true, startsAt: inAnHour });
documents.set('upcomingShows/off', { ...seller, title: 'Kiln', available: false, startsAt: inAnHour });
for (const followed of ['mossy', 'moss', 'moses']) documents.set(`profiles/ann/followings/${followed}`, {});
for (const [follower, day] of [
  ['mossy', 1],
  ['moses', 2],
] as const)
  documents.set(`profiles/${follower}/followings/moss`, { createdAt: Timestamp.fromMillis(day) });
for (const path of ['liveStreams/kiln/listings/vase', 'stores/moss/publicListings/vase'])
  documents.set(path, { name: 'Vase', tags: ['clay'] });
documents.set('stores/moss', { name: 'Moss & Clay' });
documents.set('stores/moss/publicListings/mug', { name: 'Mug' });
documents.set('stores/moss/publicListings/old', { name: 'Old mug', status: 'archived' });

interface Row {
  id?: string;
  sellerId?: string;
  liveStream?: Row;
  upcomingShow?: Row;
}

test.each([
  ['accounts:search', 'query=MOSS', 'moses mossy moss'],
  ['accounts:search', 'query=moss&isSeller=true', 'mossy moss'],
  ['accounts:search', 'query=clay%20mo&isSeller=true', 'moss'],
  ['accounts:search', 'query=oss', ''],
  ['shows:search', 'query=', 'kiln glaze'],
  ['shows:search', 'query=kiln', 'kiln'],
  ['shows:search', 'query=moss', 'kiln glaze'],
  ['profiles/ann/followings:search', 'sortBy=username&order=asc', 'moses moss mossy'],
  ['profiles/ann/followings:search', 'sortBy=username&order=desc&userType=verifiedSeller', 'mossy moss'],
  ['profiles/moss/followers:search', 'sortBy=timestamp&order=desc', 'moses mossy'],
  ['profiles/moss/followers:search', 'query=MOSSY&sortBy=timestamp', 'mossy'],
  ['products:search', 'query=', 'vase mug'],
  ['products:search', 'query=mug', 'mug'],
  ['discovery/page-products', '', 'moss'],
])('the endpoint %s with the query "%s" returns: %s', async (path, query, found) => {
  const response = await answer(new Request(`http://localhost/v1/${path}?pageNo=1&pageSize=10&${query}`));
  const { data, total }: { data: { rows: Row[] }; total: number } = await response.json();
  const ids = data.rows.map((row) => row.id ?? (row.liveStream ?? row.upcomingShow)?.id ?? row.sellerId);
  expect([ids.join(' '), total]).toEqual([found, data.rows.length]);
});
