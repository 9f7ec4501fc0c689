import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';
import { seedMarket } from '@backend/seed/index';
import type { BannerProduct, NewStore } from '@/api/models/discovery';
import type { StoreListingItem } from '@/api/models/records';
import { Timestamp } from '@/wire/values';
import { featuredHandlers } from './featured';

const openMarket = () => {
  const hub = createHub();
  seedMarket(hub, { mediaUrl: 'http://market.test/media', now: Date.now() });
  const { documents, accounts } = hub;
  const answer = createRouter(featuredHandlers, hub, { send: () => {} });
  const { idToken } = accounts.signIn({ way: 'customToken', token: accounts.customToken('ada') });
  const get = async (path: string) => {
    const headers = { authorization: `Bearer ${idToken}` };
    return (await answer(new Request(`http://localhost/${path}`, { headers }))).json();
  };
  return { documents, get };
};
const ids = (rows: { id: string }[]) => rows.map(({ id }) => id);

test('new stores are listed latest first, and a store that opens meanwhile does not shift the pages', async () => {
  const { documents, get } = openMarket();
  const page = (query: string): Promise<{ stores: NewStore[]; nextCursor?: string }> =>
    get(`v3/discovery/new-to-kestrix-live?${query}`);
  const all = ids((await page('pageSize=100')).stores);
  expect(all[0]).toBe('pocketarcade');
  const first = await page('pageSize=10');
  documents.set('stores/newest', { name: 'Newest', createdAt: Timestamp.now() });
  const last = await page(`pageSize=${all.length - 10}&cursor=${first.nextCursor}`);
  expect(ids([...first.stores, ...last.stores])).toEqual(all);
  expect(last.nextCursor).toBeUndefined();

  documents.set('profiles/ada/blocked/pocketarcade', {});
  const inTech = ids((await page('categoryRowId=row-tech')).stores);
  expect(inTech).toContain('lowhum');
  expect(inTech).not.toContain('pocketarcade');
  expect(inTech).not.toContain('fernstreet');
});

test('featured listings have their store’s current data, and archived or deleted ones are left out', async () => {
  const { documents, get } = openMarket();
  const inHome = (): Promise<StoreListingItem[]> =>
    get('v1/discovery/featured-listings?categoryRowId=row-home');
  const before = ids(await inHome());
  expect(before).toEqual(expect.arrayContaining(['golden-snake-plant', 'fig-candle', 'orchard-bowl']));
  expect(before).not.toContain('night-court');
  documents.update('stores/mossandclay/publicListings/orchard-bowl', { quantity: 1 });
  documents.update('stores/glowroom/publicListings/fig-candle', { status: 'archived' });
  documents.delete('stores/fernstreet/publicListings/golden-snake-plant');
  const after = await inHome();
  expect(ids(after)).toEqual(before.filter((id) => id !== 'fig-candle' && id !== 'golden-snake-plant'));
  expect(after).toContainEqual(
    expect.objectContaining({ id: 'orchard-bowl', sellerId: 'mossandclay', quantity: 1 }),
  );
});

test('each product of an event is listed once, with its live show if there is one', async () => {
  const { get } = openMarket();
  const { data }: { data: BannerProduct[] } = await get('v1/discovery/banner-products?eventId=makers-market');
  const rowsOf = (id: string) => data.filter(({ listingId }) => listingId === id);
  expect(rowsOf('moon-vase')).toMatchObject([
    { liveStreamId: 'kiln-opening', listing: { storeId: 'mossandclay' } },
  ]);
  expect(rowsOf('fig-candle')).toMatchObject([{ type: 'upcomingShow', upcomingShowId: 'glow-evening' }]);
  expect(rowsOf('night-court')).toEqual([]);
});

test('an event lists its own shows, then the picked ones, with open shows before restricted ones', async () => {
  const { documents, get } = openMarket();
  const featured = async (eventId: string) => {
    const { data } = await get(`v1/discovery/shows?eventId=${eventId}`);
    return data.map((show: Record<string, string>) => show.liveStreamId ?? show.upcomingShowId);
  };
  expect(await featured('collectors-night')).toEqual([
    'vinyl-supper',
    'tiny-screens',
    'ember-night',
    'sparkle-hour',
  ]);
  documents.update('liveStreams/kiln-opening', { isNftGated: true });
  documents.update('liveStreams/sparkle-hour', { permission: 'no-one' });
  expect(await featured('makers-market')).toEqual(['glow-evening', 'glaze-your-own', 'kiln-opening']);
  expect(await featured('collectors-night')).not.toContain('sparkle-hour');
  expect(await featured('nonsense')).toEqual([]);
});
