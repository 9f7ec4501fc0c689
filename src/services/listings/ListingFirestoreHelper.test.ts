import { listingHandlers } from '@backend/handlers/stores/listings';
import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { withCheckedBodies } from '@backend/rest/checkedBodies';
import { loseResponse } from '@backend/rest/loseResponse';
import { createRouter } from '@backend/rest/router';
import { firstValueFrom } from 'rxjs';
import { Configuration } from '@/api';
import { LiveStreamListingApi } from '@/api/resources/LiveStreamListingApi';
import { StoreListingApi } from '@/api/resources/StoreListingApi';
import { StorePublicListingApi } from '@/api/resources/StorePublicListingApi';
import type { EntityRef } from '@/domain/listing/EntityRef';
import type { Listing, NewListing } from '@/domain/listing/Listing';
import { cloud, provideCloud } from '@/services/cloud';
import { Timestamp } from '@/wire/values';
import { ListingFirestoreHelper, type ListingQuery } from './ListingFirestoreHelper';

const hub = createHub();
const { documents } = hub;
const window = provideCloud(openClient(hub));
let token = '';
const configuration = new Configuration({ basePath: 'http://localhost', accessToken: () => token });
const listings = new ListingFirestoreHelper(
  new LiveStreamListingApi(configuration),
  new StorePublicListingApi(configuration),
  new StoreListingApi(configuration),
);
const idsOf = async (query: ListingQuery) => (await firstValueFrom(query())).docs.map(({ id }) => id);

beforeAll(async () => {
  const answer = createRouter(withCheckedBodies(listingHandlers), hub, { send: () => {} });
  jest.spyOn(globalThis, 'fetch').mockImplementation((input, init) => answer(new Request(input, init)));
  hub.accounts.put({ uid: 'ines' });
  await window.auth.signInWithCustomToken(hub.accounts.customToken('ines'));
  token = (await cloud.auth.currentUser?.getIdToken()) ?? '';
  documents.set('liveStreams/kiln', { primary: { userId: 'ines' } });
  documents.set('liveStreams/fair', { primary: { userId: 'ines' } });
  documents.set('liveStreams/theirs', { primary: { userId: 'dante' } });
  documents.set('upcomingShows/glaze', { userId: 'ines' });
});

test('a listing can be added from the inventory to the storefront and to a show, and removed again', async () => {
  const { id } = await listings.createStoreListing('ines', {
    name: 'Mug',
    price: 28,
    shippingFee: null,
    maximumPurchaseQuantity: null,
    dims: null,
    variants: [{ id: 'blue', weight: null }],
  });
  const stored = documents.get(`stores/ines/listings/${id}`);
  expect(stored).toMatchObject({ name: 'Mug', status: 'active', variants: [{ id: 'blue' }] });
  for (const field of ['shippingFee', 'dims', 'variants.0.weight']) expect(stored).not.toHaveProperty(field);

  await listings.addStorePublicListingFromStoreListings('ines', [id]);
  await listings.addLiveStreamListingFromInventoryListings('kiln', [id]);
  const places: EntityRef[] = [
    { type: 'seller', sellerId: 'ines' },
    { type: 'upcomingShow', upcomingShowId: 'glaze' },
    { type: 'liveShow', liveStreamId: 'kiln' },
  ];
  for (const place of places)
    expect(await firstValueFrom(listings.getListing(place, id))).toMatchObject({ id, name: 'Mug' });

  await listings.deleteLiveStreamListing('kiln', id);
  await listings.deleteStorePublicListings('ines', [id]);
  for (const place of places) expect(await firstValueFrom(listings.getListing(place, id))).toBeNull();
  expect(await listings.getStoreListing('ines', id)).toMatchObject({ name: 'Mug' });
});

test.each<[string, string, (listing: NewListing) => Promise<unknown>]>([
  ['an inventory', 'stores/ines/listings', (listing) => listings.createStoreListing('ines', listing)],
  [
    'a show',
    'liveStreams/teahouse/listings',
    (listing) => listings.createLiveStreamListing('teahouse', 'ines', listing),
  ],
])(
  'if a new product is saved again after a lost response, %s has it once, with the latest values',
  async (_, place, create) => {
    documents.set('liveStreams/teahouse', { primary: { userId: 'ines' } });
    documents.set(`${place}/old`, { name: 'Teapot', price: 10 });
    const prices = () =>
      documents
        .list(place, { where: [['name', '==', 'Teapot']], order: [['price', 'asc']] })
        .map(({ data }) => data.price);
    loseResponse('/listings');
    await expect(create({ name: 'Teapot', price: 30 })).rejects.toThrow();
    await create({ name: 'Teapot', price: 35 });
    expect(prices()).toEqual([10, 35]);
    await create({ name: 'Teapot', price: 40 });
    expect(prices()).toEqual([10, 35, 40]);
  },
);

test('a listing that is already in the storefront keeps its position when it is added again', async () => {
  for (const id of ['tile', 'lamp']) documents.set(`stores/ines/listings/${id}`, { name: id });
  const shown = { name: 'tile', price: 9, createdAt: 1, updatedAt: 1 };
  documents.set('stores/ines/publicListings/tile', shown);
  await listings.addStorePublicListingFromStoreListings('ines', ['tile', 'lamp']);
  expect(await idsOf(listings.getStorePublicListings('ines'))).toEqual(['lamp', 'tile']);
  expect(documents.get('stores/ines/publicListings/tile')).toEqual(shown);
});

test('an edit is accepted although the listing and its variants have null in place of missing fields', async () => {
  const place = 'stores/ines/listings/plate';
  const variants = [{ id: 'blue', name: 'Blue', price: 9, sku: null, discountPrice: null, quantity: null }];
  documents.set(place, { name: 'Plate', variants, skuAttributes: null, tags: null });
  const seen = await listings.getStoreListing('ines', 'plate');
  if (!seen) throw new Error('The listing is missing');
  await listings.updateStoreListing('ines', 'plate', { ...seen, name: 'Soup Plate', taxCode: null }, seen);
  expect(documents.get(place)).toMatchObject({
    name: 'Soup Plate',
    taxCode: null,
    variants: [{ id: 'blue', name: 'Blue', price: 9 }],
  });
});

test('an edit of the stock deducts what was sold while the editor was open', async () => {
  const variants = [{ id: 'ink', quantity: 6 }];
  const seen = { id: 'vase', name: 'Vase', quantity: 5, variants };
  documents.set('stores/ines/listings/vase', {
    ...seen,
    quantity: 3,
    variants: [{ id: 'ink', quantity: 5 }],
  });
  const wanted = {
    ...seen,
    name: 'Moon Vase',
    quantity: 8,
    variants: [
      { id: 'ink', quantity: 6 },
      { id: 'new', quantity: 2 },
    ],
  };
  await listings.updateStoreListing('ines', 'vase', wanted, seen);
  expect(documents.get('stores/ines/listings/vase')).toMatchObject({
    name: 'Moon Vase',
    quantity: 6,
    variants: [
      { id: 'ink', quantity: 5 },
      { id: 'new', quantity: 2 },
    ],
  });
});

test('an edit keeps prices that another window has corrected since the editor was opened', async () => {
  const path = 'stores/ines/listings/kettle';
  const save = (listing: Partial<Listing>, opened: NewListing) =>
    listings.updateStoreListing('ines', 'kettle', { ...opened, ...listing }, opened);
  const kettle = { id: 'kettle', name: 'Kettle', price: 32, discountPrice: 30 };
  documents.set(path, { ...kettle, price: 35, discountPrice: undefined });
  await save({ description: 'Whistles' }, kettle);
  expect(documents.get(path)).toMatchObject({ description: 'Whistles', price: 35 });
  expect(documents.get(path)).not.toHaveProperty('discountPrice');
  await save({ price: 40 }, kettle);
  expect(documents.get(path)).toMatchObject({ price: 40, discountPrice: 30 });

  const [red, blue] = [
    { id: 'red', name: 'Red', price: 20 },
    { id: 'blue', name: 'Blue', price: 20 },
  ];
  documents.set(path, {
    name: 'Kettle',
    price: -1,
    variants: [
      { ...red, price: 22 },
      { ...blue, price: 22 },
    ],
  });
  await save(
    {
      variants: [
        { ...red, name: 'Ruby' },
        { ...blue, price: 25 },
      ],
    },
    { name: 'Kettle', variants: [red, blue] },
  );
  expect(documents.get(path)).toMatchObject({ variants: [{ name: 'Ruby', price: 22 }, { price: 25 }] });
});

test('a price that is changed back after a lost response is saved, also if the next attempt fails', async () => {
  const pan = { id: 'pan', name: 'Pan', price: 32 };
  documents.set('stores/ines/listings/pan', pan);
  const save = (price: number) => listings.updateStoreListing('ines', 'pan', { ...pan, price }, pan);
  loseResponse('/pan');
  await expect(save(35)).rejects.toThrow();
  jest.mocked(fetch).mockRejectedValueOnce(new TypeError('offline'));
  await expect(save(32)).rejects.toThrow();
  await save(32);
  expect(documents.get('stores/ines/listings/pan')).toMatchObject({ price: 32 });
});

test('an edit during a live show resolves only when open lists have received the change', async () => {
  const place = 'liveStreams/kiln/listings/bowl';
  const bowl = { id: 'bowl', name: 'Bowl', price: 72 };
  documents.set(place, { ...bowl, createdAt: 1 });
  let shown: Listing | null = null;
  const list = listings.getListing({ type: 'liveShow', liveStreamId: 'kiln' }, 'bowl').subscribe((now) => {
    shown = now;
  });
  const answer = jest.mocked(fetch).getMockImplementation();
  jest.mocked(fetch).mockImplementationOnce(async (...request) => {
    window.transport.cut();
    setTimeout(window.transport.mend, 50);
    return answer?.(...request) as Promise<Response>;
  });
  await listings.updateLiveStreamListing('kiln', 'ines', 'bowl', { ...bowl, price: 77 }, bowl);
  expect(shown).toMatchObject({ price: 77 });
  list.unsubscribe();
  documents.delete(place);
});

test('an edit that is sent again after a lost response changes the stock only once', async () => {
  const bunny = { id: 'bunny', name: 'Bunny', quantity: 8 };
  documents.set('stores/ines/listings/bunny', bunny);
  const save = () => listings.updateStoreListing('ines', 'bunny', { ...bunny, quantity: 5 }, bunny);
  loseResponse('/bunny');
  await expect(save()).rejects.toThrow();
  await save();
  expect(documents.get('stores/ines/listings/bunny')).toMatchObject({ quantity: 5 });
});

describe.each<
  [string, string, (listing: NewListing) => Promise<unknown>, ListingFirestoreHelper['updateStoreListing']]
>([
  [
    'the inventory',
    'stores/ines/listings',
    (listing) => listings.createStoreListing('ines', listing),
    (...edit) => listings.updateStoreListing(...edit),
  ],
  [
    'a show',
    'liveStreams/fair/listings',
    (listing) => listings.createLiveStreamListing('fair', 'ines', listing),
    (_, ...edit) => listings.updateLiveStreamListing('fair', 'ines', ...edit),
  ],
])('sales before "Save" is pressed again stay deducted from the stock in %s', (_, place, create, update) => {
  const stockOf = (name: string) =>
    documents.list(place, { where: [['name', '==', name]] }).map(({ data }) => data.quantity);
  const sell = (name: string, sold: number) => {
    for (const { id, data } of documents.list(place, { where: [['name', '==', name]] }))
      documents.update(`${place}/${id}`, { quantity: Number(data.quantity) - sold });
  };
  const saveInVain = async (save: () => Promise<unknown>) => {
    loseResponse('/listings');
    await expect(save()).rejects.toThrow();
    // `updatedAt`, in ms, shows whether a listing has changed, so the next change needs a later time.
    await new Promise((resolve) => setTimeout(resolve, 2));
  };

  // The stock that the editor showed, the quantity entered at each press, the sales before each, and the stock left.
  test.each([
    ['the same number', 10, [10, 10], [3, 0], 7],
    ['a new number', 10, [20, 20, 20], [3, 2, 1], 14],
    ['a smaller number', 10, [5, 5], [0, 2], 3],
    ['another number at each press', 10, [20, 30, 25], [3, 2, 1], 19],
  ])('after the stock was edited to %s', async (name, seen, typed, sold, left) => {
    const vase = { id: name, name, quantity: seen };
    documents.set(`${place}/${name}`, vase);
    for (const [press, quantity] of typed.entries()) {
      sell(name, sold[press] ?? 0);
      const save = () => update('ines', name, { ...vase, quantity }, vase);
      await (press < typed.length - 1 ? saveInVain(save) : save());
    }
    expect(stockOf(name)).toEqual([left]);
  });

  test('after a new product was saved, and after its stock was changed', async () => {
    const bowl = { name: 'Bowl on air', price: 9 };
    await saveInVain(() => create({ ...bowl, quantity: 5 }));
    sell(bowl.name, 2);
    await saveInVain(() => create({ ...bowl, quantity: 5 }));
    expect(stockOf(bowl.name)).toEqual([3]);
    await saveInVain(() => create({ ...bowl, quantity: 8 }));
    sell(bowl.name, 1);
    await create({ ...bowl, quantity: 8 });
    expect(stockOf(bowl.name)).toEqual([5]);
  });
});

test.each([
  ['to a larger stock', 20, {}, 17],
  // `updatedAt` also changes when another window edits the listing or, in some deployments, with each sale.
  ['to a smaller stock of a listing that was changed meanwhile', 5, { updatedAt: Timestamp.now() }, 2],
])(
  'an edit %s is made when "Save" is pressed again, if the first request never arrived',
  async (_, wanted, change, left) => {
    for (const stockOf of [
      (quantity: number) => ({ quantity }),
      (quantity: number) => ({ variants: [{ id: 'red', quantity }] }),
    ]) {
      const dish = { id: 'dish', name: 'Dish', ...stockOf(10) };
      documents.set('stores/ines/listings/dish', dish);
      const save = () => listings.updateStoreListing('ines', 'dish', { ...dish, ...stockOf(wanted) }, dish);
      jest.mocked(fetch).mockRejectedValueOnce(new TypeError('offline'));
      await expect(save()).rejects.toThrow();
      documents.update('stores/ines/listings/dish', { ...stockOf(7), ...change });
      await save();
      expect(documents.get('stores/ines/listings/dish')).toMatchObject(stockOf(left));
    }
  },
);

test('an edit after one without a response still deducts what was sold while the editor was open', async () => {
  const cat = { id: 'cat', name: 'Cat', quantity: 8 };
  documents.set('stores/ines/listings/cat', cat);
  loseResponse('/cat');
  await expect(listings.updateStoreListing('ines', 'cat', { ...cat, quantity: 5 }, cat)).rejects.toThrow();
  const seen = await listings.getStoreListing('ines', 'cat');
  documents.update('stores/ines/listings/cat', { quantity: 3 });
  await listings.updateStoreListing('ines', 'cat', { ...cat, quantity: 5 }, seen ?? cat);
  expect(documents.get('stores/ines/listings/cat')).toMatchObject({ quantity: 3 });
});

test('a change of the stock in one place applies to the inventory, the storefront and the show', async () => {
  const jug = { id: 'jug', name: 'Jug', quantity: 2 };
  const places = ['stores/ines/listings', 'stores/ines/publicListings', 'liveStreams/replay/listings'];
  documents.set('liveStreams/replay', { primary: { userId: 'ines' } });
  for (const place of places) documents.set(`${place}/jug`, jug);
  const stock = () => places.map((place) => documents.get(`${place}/jug`)?.quantity);
  const soldOut = { ...jug, quantity: 0 };
  await listings.updateStoreListing('ines', 'jug', soldOut, jug);
  expect(stock()).toEqual([0, 0, 0]);
  await listings.updateLiveStreamListing('replay', 'ines', 'jug', { ...jug, quantity: 7 }, soldOut);
  expect(stock()).toEqual([7, 7, 7]);
});

test('archived listings are hidden from every list and link, but not from their inventory page', async () => {
  for (const collection of [
    'stores/ines/publicListings',
    'stores/ines/listings',
    'liveStreams/kiln/listings',
  ])
    documents.set(`${collection}/old`, { name: 'Old', status: 'archived', createdAt: 1 });
  documents.set('liveStreams/kiln/listings/plain', { name: 'Without a status', createdAt: 2 });
  expect(await idsOf(listings.getLiveStreamListings('kiln'))).toEqual(['plain']);
  expect(await firstValueFrom(listings.getStorePublicListing('ines', 'old'))).toBeNull();
  expect(await listings.getStoreListing('ines', 'old')).toMatchObject({ name: 'Old' });
  expect(await idsOf(listings.getAbsolutelyEmptyListingQuery())).toEqual([]);
});

test("a user can't create a listing for another seller", async () => {
  const mug = { id: '', name: 'Mug' };
  await expect(listings.createStoreListing('dante', mug)).rejects.toMatchObject({
    status: 'PERMISSION_DENIED',
  });
  await expect(listings.createLiveStreamListing('theirs', 'ines', mug)).rejects.toMatchObject({
    status: 'PERMISSION_DENIED',
  });
});

test('an edit changes only the fields that a seller may change, and invalid values are refused', async () => {
  const bowl = { id: 'bowl', name: 'Bowl', price: 20, shippingFee: 4, tags: ['blue'] };
  documents.set('liveStreams/kiln/listings/bowl', { ...bowl, sellerId: 'ines', soldQuantityLast7Days: 3 });
  const change = (wanted: Partial<Listing>) =>
    listings.updateLiveStreamListing('kiln', 'ines', 'bowl', { ...bowl, ...wanted }, bowl);
  await change({ price: 25, shippingFee: null, tags: ['bestseller'], sellerId: 'dante' });
  const { shippingFee, ...stored } = documents.get('liveStreams/kiln/listings/bowl') ?? {};
  expect(stored).toMatchObject({ price: 25, tags: ['blue'], sellerId: 'ines', soldQuantityLast7Days: 3 });
  expect(shippingFee).toBeUndefined();

  const unfit: Partial<Listing>[] = [
    { name: ' ' },
    { price: -1 },
    { price: 10, discountPrice: 12 },
    { quantity: -2 },
    { maximumPurchaseQuantity: 0 },
    { price: -1, variants: [{ id: 'ink', price: 0.2 }] },
    { defaultImage: 'blob:vase' },
  ];
  for (const fault of unfit)
    await expect(change(fault)).rejects.toMatchObject({ status: 'INVALID_ARGUMENT' });
});
