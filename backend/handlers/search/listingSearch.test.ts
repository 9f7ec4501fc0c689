import { allHandlers } from '@backend/handlers/allHandlers';
import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';
import { Timestamp } from '@/wire/values';

const hub = createHub();
const { documents, accounts } = hub;
const tokenOf = (uid: string) => {
  accounts.put({ uid });
  return accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) }).idToken;
};
const answer = createRouter(allHandlers, hub, { send: () => {} });
const ask = async (method: string, path: string, uid?: string, body?: object) => {
  const request = new Request(`http://localhost/${path}`, {
    method,
    headers: uid ? { authorization: `Bearer ${tokenOf(uid)}` } : {},
    body: body && JSON.stringify(body),
  });
  const response = await answer(request);
  const text = await response.text();
  return text ? JSON.parse(text) : response.status;
};

test('listing searches match word beginnings, skip archived listings, and show an inventory only to its seller', async () => {
  const listings = {
    mug: { name: 'Blue Mug', description: 'Holds coffee', createdAt: 1 },
    cup: { name: 'Small cup', tags: ['coffee'], createdAt: 2, dropshipDetails: { isDropship: true } },
    old: { name: 'Old mug for coffee', status: 'archived', createdAt: 3 },
  };
  for (const [id, listing] of Object.entries(listings))
    for (const collection of [
      'stores/ann/listings',
      'stores/ann/publicListings',
      'liveStreams/kiln/listings',
    ])
      documents.set(`${collection}/${id}`, listing);
  const find = async (path: string, uid?: string) => {
    const { data, total, error } = await ask('GET', path, uid);
    return error?.status ?? [data.rows.map(({ id }: { id: string }) => id).join(), total];
  };
  const page = 'pageNo=1&pageSize=10';
  const inventory = `v1/stores/ann/listings:search?${page}`;
  expect([
    await find(`v1/live-streams/kiln/listings:search?${page}&query=COFF`),
    await find(`v1/live-streams/kiln/listings:search?${page}&query=coffee%20blu`),
    await find(`v1/live-streams/kiln/listings:search?${page}&query=offee`),
    await find(`v2/public-listings:search?${page}&sellerIds=ann&query=mug`),
    await find(`${inventory}&query=&status=active&order=desc&sortBy=createdAt`, 'ann'),
    await find(`${inventory}&isDropship=false`, 'ann'),
    await find(inventory, 'bob'),
    await find(inventory),
  ]).toEqual([
    ['cup,mug', 2],
    ['mug', 1],
    ['', 0],
    ['mug', 1],
    ['cup,mug', 2],
    ['mug', 1],
    'PERMISSION_DENIED',
    'UNAUTHENTICATED',
  ]);
});

test('a seller finds a product in the inventory that was created in a show, and can auction it there', async () => {
  documents.set('liveStreams/coins', { primary: { userId: 'otto', status: { finished: false } } });
  await ask('POST', 'v1/live-streams/coins/listings', 'otto', { name: 'Old Coin', price: 40, quantity: 1 });
  const { data } = await ask('GET', 'v1/stores/otto/listings:search?pageNo=1&pageSize=10&query=coin', 'otto');
  const [listingId] = data.rows.map(({ id }: { id: string }) => id);
  expect(documents.get(`liveStreams/coins/listings/${listingId}`)).toMatchObject({ name: 'Old Coin' });
  const auction = { listingId, startingPrice: 20 };
  expect(await ask('POST', 'v1/live-streams/coins:start-auction', 'otto', auction)).toHaveProperty('id');
});

test('the shop lists only products in stock, filtered by category, store or search, in the requested order', async () => {
  const on = { createdAt: 1, quantity: 4, categoryIds: ['home'] };
  const variants = [
    { id: 's', price: 12, discountPrice: 8, quantity: 1 },
    { id: 'm', price: 30, quantity: 0 },
  ];
  const stores = {
    mia: { vase: { ...on, name: 'Vase', price: 20 }, last: { ...on, name: 'Last vase', quantity: 0 } },
    leo: {
      lamp: {
        ...on,
        createdAt: 0,
        name: 'Lamp',
        price: -1,
        quantity: undefined,
        variants,
        soldQuantityLast7Days: 9,
      },
      game: { ...on, name: 'Game', price: 9, createdAt: 2, categoryIds: ['toys'] },
    },
  };
  documents.set('stores/mia', { name: 'Moss & Clay', tags: ['handmade'] });
  documents.set('stores/leo', { name: 'Arcade' });
  for (const [store, listings] of Object.entries(stores))
    for (const [id, listing] of Object.entries(listings))
      documents.set(`stores/${store}/publicListings/${id}`, listing);

  const shop = async (filters: string, page = 'pageSize=10&pageNo=1') => {
    const path = `v2/public-listings:search?minQuantity=1&${page}&${filters}`;
    const { data } = await ask('GET', path);
    return data.rows.map(({ id }: { id: string }) => id).join();
  };
  expect([
    await shop('query='),
    await shop('categoryId=home&sortBy=price&order=asc'),
    await shop('categoryId=home&sortBy=price&order=desc'),
    await shop('sortBy=soldQuantityLast7Days&order=desc&categoryId=home'),
    await shop('query=moss'),
    await shop('sellerTags=handmade'),
    await shop('sortBy=price&order=asc', 'pageSize=1&pageNo=2'),
  ]).toEqual(['game,vase,lamp', 'lamp,vase', 'vase,lamp', 'lamp,vase', 'vase', 'vase', 'game']);
  expect(await shop('categoryId=home&sortBy=__proto__')).toMatch(/lamp/);
});

test('a buyer with an open parcel from a store gets free shipping for the next order there', async () => {
  const isFree = (uid: string | undefined, userId: string) =>
    ask('GET', `v1/users/${userId}:checkFreeShipping?sellerId=mia`, uid);
  expect(await isFree('ann', 'ann')).toEqual({ freeShipping: false });
  const shippingAddress = { line1: '1 Elm St', city: 'Austin' };
  documents.set('privateProfiles/ann', { defaultAddress: shippingAddress });
  documents.add('orders', {
    buyerId: 'ann',
    sellerId: 'mia',
    shippingAddress,
    shippingMethod: 'kestrixProvide',
    orderShipmentGroupStatus: { customer: false },
    masterOrderId: null,
    orderGroupStatus: 'open',
    createdAt: Timestamp.now(),
  });
  expect(await isFree('ann', 'ann')).toEqual({ freeShipping: true });
  expect((await isFree('bob', 'ann')).error.status).toBe('PERMISSION_DENIED');
  expect((await isFree(undefined, 'ann')).error.status).toBe('UNAUTHENTICATED');
});

test('only the host can start and end a timer in a show', async () => {
  documents.set('liveStreams/kiln', { primary: { userId: 'ann' } });
  documents.set('upcomingShows/next', { userId: 'ann' });
  const timer = { name: 'Glaze', type: 'DATE_TIME', maxDate: '2030-01-01T18:00:00.000Z' };
  for (const [path, collection] of [
    ['v1/live-streams/kiln/timers', 'liveStreams/kiln/timers'],
    ['v1/upcoming-shows/next/timers', 'upcomingShows/next/timers'],
  ] as const) {
    expect((await ask('POST', path, 'bob', timer)).error.status).toBe('PERMISSION_DENIED');
    expect((await ask('POST', path, 'ann', { ...timer, maxDate: 'soon' })).error.status).toBe(
      'INVALID_ARGUMENT',
    );
    const { id } = await ask('POST', path, 'ann', timer);
    const status = () => documents.get(`${collection}/${id}`)?.status;
    expect(status()).toBe('RUNNING');
    expect((await ask('DELETE', `${path}/${id}`, 'bob')).error.status).toBe('PERMISSION_DENIED');
    expect(status()).toBe('RUNNING');
    await ask('DELETE', `${path}/${id}`, 'ann');
    expect(status()).toBe('TERMINATED');
  }
});
