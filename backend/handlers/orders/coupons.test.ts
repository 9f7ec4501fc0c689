import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';
import { Timestamp } from '@/wire/values';
import { couponHandlers } from './coupons';
import { orderHandlers } from './orders';

const inDays = (days: number) => Timestamp.fromMillis(Date.now() + days * 86_400_000);
const home = {
  firstName: 'Bo',
  lastName: 'Reyes',
  line1: '1 Elm St',
  city: 'Austin',
  state: 'TX',
  postalCode: '78701',
  country: 'US',
};

const openMarket = () => {
  const hub = createHub();
  const { documents, accounts } = hub;
  for (const uid of ['host', 'bo', 'cleo']) {
    accounts.put({ uid });
    documents.set(`profiles/${uid}`, { firstName: uid });
    documents.set(`payments/${uid}/creditCards/visa`, { stripePaymentMethodId: `pm_${uid}` });
  }
  documents.set('stores/host', { name: 'Clay' });
  documents.set('stores/host/publicListings/mug', {
    name: 'Mug',
    price: 20,
    sellerId: 'host',
    status: 'active',
  });
  const coupon = (code: string, fields: object) =>
    documents.set(`coupons/${code.toLowerCase()}`, {
      code,
      enabled: true,
      storeIds: ['host'],
      startedAt: inDays(-1),
      createdAt: inDays(-1),
      expiredAt: inDays(1),
      ...fields,
    });

  const answer = createRouter({ ...couponHandlers, ...orderHandlers }, hub, { send: () => {} });
  const ask = async (path: string, uid: string, body?: object) => {
    const { idToken } = accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) });
    const request = new Request(`http://localhost${path}`, {
      method: body ? 'POST' : 'GET',
      headers: { authorization: `Bearer ${idToken}` },
      body: body && JSON.stringify(body),
    });
    return (await answer(request)).json();
  };
  const redeem = (uid: string, code: string, sellerId: string | undefined = 'host') =>
    ask(`/v1/coupons/${code}:redeem`, uid, { sellerId });
  const item = { listingId: 'mug', sellerId: 'host', quantity: 1, shippingAddress: home };
  const preview = (uid: string, redeemedCouponIds: string[] = []) =>
    ask('/v1/orders:preview', uid, { ...item, redeemedCouponIds });
  const buy = (uid: string, redeemedCouponIds: string[] = []) =>
    ask('/v2/orders', uid, {
      ...item,
      redeemedCouponIds,
      paymentType: 'credit',
      stripePaymentMethodId: `pm_${uid}`,
    });
  const statuses = async (uid: string) => {
    const { coupons } = await ask('/v1/coupons?sellerId=host', uid);
    return coupons.map(({ couponId, redeemStatus }: Record<string, string>) => `${couponId} ${redeemStatus}`);
  };
  return { documents, coupon, ask, redeem, preview, buy, statuses };
};

test('if two buyers redeem the last coupon at once, only one gets it, and nobody can redeem a coupon twice', async () => {
  const { documents, coupon, redeem, statuses } = openMarket();
  coupon('GLAZE5', { type: 'discountAmount', discountAmount: 5, quantityLimit: true, quantity: 1 });
  const answers = await Promise.all([redeem('bo', 'glaze5'), redeem('cleo', 'GLAZE5')]);
  expect(answers.map(({ error }) => error?.message)).toEqual([
    undefined,
    'This promo code has just run out.',
  ]);
  expect((await redeem('bo', 'GLAZE5')).error.status).toBe('ALREADY_EXISTS');
  expect(documents.get('coupons/glaze5')).toMatchObject({ redeemedQuantity: 1 });
  expect([await statuses('bo'), await statuses('cleo')]).toEqual([
    ['glaze5 redeemed'],
    ['glaze5 redeemable'],
  ]);
});

test('a promo code can be redeemed only by eligible buyers, at its store and in its period', async () => {
  const { documents, coupon, ask, redeem, statuses } = openMarket();
  const type = 'freeShipping';
  coupon('FRIEND', { type, onlyFollower: true });
  coupon('FIRST1', { type, onlyNewUserPerStore: true });
  coupon('LATER1', { type, startedAt: inDays(1) });
  coupon('GONE01', { type, expiredAt: inDays(-0.5) });
  coupon('ALLOFU', { type, storeIds: [] });
  documents.add('orders', { buyerId: 'bo', sellerId: 'host' });
  expect(await statuses('bo')).toEqual(['first1 nonredeemable', 'friend nonredeemable']);

  for (const [code, sellerId, status] of [
    ['FRIEND', 'host', 'FAILED_PRECONDITION'],
    ['FIRST1', 'host', 'FAILED_PRECONDITION'],
    ['LATER1', 'host', 'NOT_FOUND'],
    ['GONE01', 'host', 'FAILED_PRECONDITION'],
    ['NOSUCH', 'host', 'NOT_FOUND'],
    ['ALLOFU', '', undefined],
  ] as const)
    expect([code, (await redeem('bo', code, sellerId)).error?.status]).toEqual([code, status]);

  documents.set('profiles/bo/followings/host', {});
  expect((await redeem('bo', 'FRIEND', 'cleo')).error.details).toMatchObject([
    { fieldViolations: [{ field: 'sellerId' }] },
  ]);
  expect(await redeem('bo', 'FRIEND')).toMatchObject({ couponId: 'friend' });
  expect((await ask('/v1/users/bo/coupons', 'bo')).coupons).toHaveLength(2);
  expect((await ask('/v1/users/bo/coupons', 'cleo')).error.status).toBe('PERMISSION_DENIED');
});

test.each([
  ['of a fixed amount reduces the price', { type: 'discountAmount', discountAmount: 5 }, [5, 0, 1.24, 21.24]],
  ['above the price reduces it to 0', { type: 'discountAmount', discountAmount: 50 }, [20, 0, 0, 5]],
  [
    'of a percentage reduces the price',
    { type: 'discountPercent', discountPercent: 50 },
    [10, 0, 0.83, 15.83],
  ],
  [
    'of a percentage reduces the price by its maximum discount at most',
    { type: 'discountPercent', discountPercent: 50, maximumDiscount: 4 },
    [4, 0, 1.32, 22.32],
  ],
  ['for free shipping removes the shipping fee', { type: 'freeShipping' }, [0, 5, 1.65, 21.65]],
  ['does not apply below its minimum purchase', { type: 'freeShipping', minimalPurchase: 21 }, undefined],
  ['of another store does not apply', { type: 'freeShipping', storeIds: ['cleo'] }, undefined],
])('a coupon %s', async (_what, fields, prices) => {
  const { documents, coupon, preview } = openMarket();
  coupon('CODE01', fields);
  documents.set('redeemedCoupons/held', { buyerId: 'bo', couponId: 'code01', used: false });
  const fees = await preview('bo', ['held']);
  const { couponDiscountProductAmount, couponDiscountShippingFeeAmount, salesTaxAmount, total } = fees;
  expect([couponDiscountProductAmount, couponDiscountShippingFeeAmount, salesTaxAmount, total]).toEqual(
    prices ?? [0, 0, 1.65, 26.65],
  );
  expect(fees.availableCoupons).toMatchObject([{ selectStatus: prices ? 'selected' : 'unselectable' }]);
});

test('only its owner can use a coupon, once; a second order with it is refused instead of charged in full', async () => {
  const { documents, coupon, redeem, preview, buy } = openMarket();
  coupon('SMALL1', { type: 'discountAmount', discountAmount: 1 });
  coupon('LARGE9', { type: 'discountAmount', discountAmount: 9 });
  await redeem('bo', 'SMALL1');
  const { redeemedCouponId } = await redeem('bo', 'LARGE9');
  expect((await preview('bo')).availableCoupons).toMatchObject([
    { couponId: 'large9', selectStatus: 'selectable' },
    { couponId: 'small1', selectStatus: 'selectable' },
  ]);
  expect((await buy('cleo', [redeemedCouponId])).error.status).toBe('FAILED_PRECONDITION');

  const answers = await Promise.all([buy('bo', [redeemedCouponId]), buy('bo', [redeemedCouponId])]);
  const [order] = answers;
  expect(answers.map(({ error }) => error?.status)).toEqual([undefined, 'FAILED_PRECONDITION']);
  expect(order).toMatchObject({ couponDiscountProductAmount: 9, total: 16.91 });
  expect(documents.list('orders')).toHaveLength(1);
  expect(documents.get(`redeemedCoupons/${redeemedCouponId}`)).toMatchObject({
    used: true,
    orderId: order.orderId,
  });
  expect((await preview('bo')).availableCoupons).toHaveLength(1);
});
