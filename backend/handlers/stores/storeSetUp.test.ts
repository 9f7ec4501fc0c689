import { approveApplicants } from '@backend/demo/approveApplicants';
import { allFunctions } from '@backend/functions/allFunctions';
import { creditCompletedSales } from '@backend/functions/creditCompletedSales';
import { processStoreReels } from '@backend/functions/processStoreReels';
import { allHandlers } from '@backend/handlers/allHandlers';
import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';
import { seedMarket } from '@backend/seed';
import { Timestamp } from '@/wire/values';

const MIA = 'cuddlepost';

const openMarket = () => {
  const hub = createHub();
  seedMarket(hub, { mediaUrl: 'http://localhost/media', now: Date.now() });
  const { documents, accounts } = hub;
  const answer = createRouter(allHandlers, hub, { send: () => {} });
  /** Resolves to the response; for an error, to its status. */
  const call = async (method: string, path: string, body?: object, uid = MIA) => {
    const { idToken } = accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) });
    const response = await answer(
      new Request(`http://localhost/${path}`, {
        method,
        headers: { authorization: `Bearer ${idToken}`, 'content-type': 'application/json' },
        body: body && JSON.stringify(body),
      }),
    );
    const reply = JSON.parse((await response.text()) || '"done"');
    return reply.error?.status ?? reply;
  };
  return { hub, documents, call };
};
afterEach(() => jest.useRealTimers());

describe('updating a store', () => {
  const store = `v2/stores/${MIA}`;

  test('writes only the fields in the mask, clears those without a value, and updates the name in the profile', async () => {
    const { documents, call } = openMarket();
    const { bio } = documents.get(`stores/${MIA}`) ?? {};
    await call('PATCH', store, { updateMask: ['shippingFee'], shippingFee: 4 });
    const change = { name: ' Hug Post ', bio: 'not named', sellerPasscode: 'CUDDLE' };
    expect(
      await call('PATCH', store, { ...change, updateMask: ['name', 'sellerPasscode', 'shippingFee'] }),
    ).toBe('done');
    expect(documents.get(`stores/${MIA}`)).toMatchObject({
      name: 'Hug Post',
      bio,
      shippingFee: null,
      profile: { storeFrontName: 'Hug Post' },
    });
    expect(documents.get(`profiles/${MIA}`)?.storeFrontName).toBe('Hug Post');
    expect(documents.get('upcomingShows/barnaby-and-friends')).toMatchObject({
      user: { storeFrontName: 'Hug Post' },
    });
  });

  test('a new picture in the profile also reaches the announced shows and the featured stores', async () => {
    const { documents, call } = openMarket();
    documents.set(`featuredStores/${MIA}`, {});
    const avatar = 'https://files/bear';
    await call('PATCH', `v2/users/${MIA}`, { updateMask: ['avatar'], avatar });
    expect(documents.get('upcomingShows/barnaby-and-friends')).toMatchObject({ user: { avatar } });
    expect(documents.get(`featuredStores/${MIA}`)).toMatchObject({ store: { profile: { avatar } } });
  });

  test.each([
    ['another user', { bio: 'mine' }, 'ada', 'PERMISSION_DENIED'],
    ['an unknown field', { createdAt: 1 }, MIA, 'INVALID_ARGUMENT'],
    ['the marketplace’s own fee', { adjustedKestrixShippingFee: 0 }, MIA, 'PERMISSION_DENIED'],
    ['a blank name', { name: ' ' }, MIA, 'INVALID_ARGUMENT'],
    ['a negative fee', { shippingFee: -1 }, MIA, 'INVALID_ARGUMENT'],
    ['another store’s referral code', { bio: 'new', sellerPasscode: 'mossan' }, MIA, 'ALREADY_EXISTS'],
  ])('is refused as a whole for %s', async (_, change, uid, status) => {
    const { documents, call } = openMarket();
    const before = documents.get(`stores/${MIA}`);
    expect(await call('PATCH', store, { ...change, updateMask: Object.keys(change) }, uid)).toBe(status);
    expect(documents.get(`stores/${MIA}`)).toEqual(before);
  });
});

test('a referral code works in upper and lower case, however the seller typed it', async () => {
  const { hub, documents, call } = openMarket();
  await call('PATCH', `v2/stores/${MIA}`, { updateMask: ['sellerPasscode'], sellerPasscode: 'quill1' });
  expect(documents.get(`stores/${MIA}`)?.sellerPasscode).toBe('QUILL1');
  const { referralCount: before = 0 } = documents.get(`userStats/${MIA}`) ?? {};
  for (const passcode of ['quill1', 'QUILL1']) {
    const newcomer = hub.accounts.put({ uid: `newcomer-${passcode}` });
    documents.set(`profiles/${newcomer.uid}`, { createdAt: Timestamp.now() });
    await allFunctions['referral-create']?.({ passcode }, newcomer, hub);
  }
  expect(documents.get(`userStats/${MIA}`)?.referralCount).toBe(Number(before) + 2);
});

test('only the owner can confirm an onboarding step in the private profile, and cannot set other fields that way', async () => {
  const { documents, call } = openMarket();
  const confirm = (field: string, uid: string) =>
    call('PATCH', `v1/private-profiles/${MIA}`, { updateMask: [field], [field]: true }, uid);
  expect(await confirm('storeInfoConfirmed', 'ada')).toBe('PERMISSION_DENIED');
  expect(await confirm('email', MIA)).toBe('INVALID_ARGUMENT');
  expect(await confirm('storeInfoConfirmed', MIA)).toBe('done');
  expect(documents.get(`privateProfiles/${MIA}`)?.storeInfoConfirmed).toBe(true);
});

test('a store has one to three existing categories in the chosen order, separate from its seller’s own interests', async () => {
  const { documents, call } = openMarket();
  const chosenBy = (owner: 'storeId' | 'userId') =>
    documents
      .list('categorizedResources', { where: [[owner, '==', MIA]], order: [['sort', 'asc']] })
      .map(({ data }) => data.categoryId);
  const choose = (operation: string, ...categoryIds: string[]) =>
    call('POST', `v1/stores/${MIA}:${operation}`, { categoryIds });
  documents.update(`readonlyProfiles/${MIA}`, { sellerCategoryConfirmed: false });

  await choose('confirmCategory', 'toys', 'bags', 'home');
  await call('POST', `v1/users/${MIA}:updateCategory`, { categoryIds: ['home', 'toys', 'tech'] });
  for (const wrong of [[], ['toys', 'nothing'], ['toys', 'bags', 'home', 'tech']])
    expect(await choose('updateCategory', ...wrong)).toBe('INVALID_ARGUMENT');
  expect(await call('DELETE', `v1/categories/bags/stores/${MIA}`, undefined, 'ada')).toBe(
    'PERMISSION_DENIED',
  );
  expect(chosenBy('storeId')).toEqual(['toys', 'bags', 'home']);
  expect(documents.get(`readonlyProfiles/${MIA}`)?.sellerCategoryConfirmed).toBe(true);

  await call('DELETE', `v1/categories/toys/stores/${MIA}`);
  expect([chosenBy('storeId'), chosenBy('userId')]).toEqual([
    ['bags', 'home'],
    ['home', 'toys', 'tech'],
  ]);
});

test('an uploaded video becomes the store’s reel after a few seconds of processing', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] });
  const { hub, documents, call } = openMarket();
  processStoreReels(hub);
  const originalURL = 'http://localhost/files/reel.mp4';
  await call('POST', `v1/stores/${MIA}:updateStoreReel`, { originalURL });
  const state = () => [
    documents.list('videoUploads')[0]?.data.status,
    documents.get(`stores/${MIA}`)?.evergreenVideo,
  ];
  expect(state()).toEqual(['processing', expect.not.objectContaining({ videoURL: originalURL })]);
  await jest.advanceTimersByTimeAsync(3000);
  expect(state()).toEqual(['done', expect.objectContaining({ videoURL: originalURL })]);
});

describe('payouts', () => {
  const openWith100 = () => {
    const market = openMarket();
    market.documents.update(`readonlyProfiles/${MIA}`, { withdrawableBalance: 100 });
    return {
      ...market,
      balance: () => market.call('GET', `v1/users/${MIA}:getSellerBalance`),
      withdraw: (withdrawableAmount: number, uid = MIA) =>
        market.call(
          'POST',
          `v1/users/${MIA}/withdraw-transactions`,
          { withdrawableAmount, userAgent: 'test' },
          uid,
        ),
    };
  };

  test('a withdrawal must be above 0 and within the balance, even if two are requested at once', async () => {
    const { balance, withdraw, call } = openWith100();
    for (const amount of [0, -5, 0.001]) expect(await withdraw(amount)).toBe('INVALID_ARGUMENT');
    expect(await withdraw(1, 'ada')).toBe('PERMISSION_DENIED');
    expect(await Promise.all([withdraw(60.1), withdraw(60.1)])).toEqual([
      { id: expect.any(String) },
      'FAILED_PRECONDITION',
    ]);
    expect(await balance()).toMatchObject({ withdrawableBalance: 39.9 });
    const search = `v1/stores/${MIA}/withdraw-transactions:search?pageNo=1&pageSize=9`;
    expect(await call('GET', search)).toMatchObject({
      data: { rows: [{ withdrawableAmount: 60.1 }] },
      total: 1,
    });
    expect(await call('GET', search, undefined, 'ada')).toBe('PERMISSION_DENIED');
  });

  test.each([
    ['readonlyProfiles', 'taxIDConfirmed'],
    ['privateProfiles', 'payoutMethodBank'],
  ])('a withdrawal is refused if %s lacks %s', async (collection, field) => {
    const { documents, withdraw } = openWith100();
    documents.update(`${collection}/${MIA}`, { [field]: null });
    expect(await withdraw(1)).toBe('FAILED_PRECONDITION');
  });

  test('a sale is part of the pending balance until the order is completed, and is then credited once', async () => {
    const { hub, documents, balance } = openWith100();
    creditCompletedSales(hub);
    const { withdrawablePendingBalance: pending } = await balance();
    const orderChargeDistribution = { listingDiscountedSubTotal: 20, salesTaxAmount: 0 };
    documents.set('orders/new', { sellerId: MIA, status: 'created', total: 20, orderChargeDistribution });
    // Less 1.60 of commission and 0.88 for the payment, as on the order's page.
    expect((await balance()).withdrawablePendingBalance).toBeCloseTo(pending + 17.52);
    documents.update('orders/new', { status: 'completed' });
    documents.update('orders/new', { note: 'Thank you' });
    expect(await balance()).toEqual({ withdrawableBalance: 117.52, withdrawablePendingBalance: pending });
  });
});

test('a submitted application is approved, and gives a creator a store with products to choose from', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] });
  const { hub, documents } = openMarket();
  const application = { storeType: 'Creator', storeName: 'adas', sellerCode: 'adas.attic' };
  documents.set('appSellerApplications/ada', { ...application, userId: 'ada', status: 'submitted' });
  documents.set('appSellerApplications/wren', { ...application, userId: 'wren', status: 'rejected' });
  approveApplicants(hub);
  await jest.advanceTimersByTimeAsync(8000);

  expect(documents.get('appSellerApplications/ada')?.status).toBe('approved');
  expect(hub.accounts.get('ada')?.claims.roles).toContain('seller');
  expect(documents.get('stores/ada')).toMatchObject({
    name: 'adas',
    createdAt: expect.anything(),
    profile: {
      userType: 'verifiedSeller',
      storeType: 'Creator',
      storeFrontName: 'adas',
      urlCode: 'adas.attic',
    },
  });
  expect(documents.list('stores/ada/listings').length).toBeGreaterThanOrEqual(3);
  expect(documents.has('stores/wren')).toBe(false);
});
