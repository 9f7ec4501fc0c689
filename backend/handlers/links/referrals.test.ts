import { followGiftListings } from '@backend/functions/followGiftListings';
import { allHandlers } from '@backend/handlers/allHandlers';
import { createHub } from '@backend/hub/hub';
import type { Documents } from '@backend/market';
import { createRouter } from '@backend/rest/router';
import { sampleAddress } from '@/domain/address/sampleAddress';
import { Timestamp } from '@/wire/values';

const DAY = 24 * 60 * 60_000;
const daysAgo = (days: number) => Timestamp.fromMillis(Date.now() - days * DAY);
const tea = { name: 'Tea', price: 9, variants: [{ id: 'big', price: 9, quantity: 2 }] };
const mug = { name: 'Mug', price: 20, quantity: 1 };

/** Ada's link gives away a big tea from Ines's store. Bo and Cy have just signed up, Di 4 days ago and Ed 8. */
const openMarket = () => {
  const hub = createHub();
  const { documents, accounts } = hub;
  for (const [uid, age] of Object.entries({ ada: 1, ines: 90, bo: 0, cy: 0, di: 4, ed: 8 })) {
    accounts.put({ uid });
    documents.set(`profiles/${uid}`, { username: `${uid}_1`, createdAt: daysAgo(age) });
  }
  documents.update('profiles/ines', { urlCode: 'clay' });
  for (const [listingId, listing] of Object.entries({ tea, mug })) {
    documents.set(`stores/ines/publicListings/${listingId}`, listing);
    documents.set(`referralGifts/${listingId}`, {
      storeId: 'ines',
      listingId,
      listing,
      active: true,
      givenTimes: 0,
    });
  }
  const shareTarget = { type: 'REFERRAL_GIFTING', referralGiftId: 'tea', variantId: 'big' };
  documents.set('links/GIFT', { type: 'REFERRAL_GIFTING', userId: 'ada', shareTarget });

  const answer = createRouter(allHandlers, hub, { send: () => {} });
  /** Resolves to the response; for an error, to its reason or else its status. */
  const ask = async (uid: string, path: string, body: object, method = 'POST') => {
    const { idToken } = accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) });
    const request = { method, headers: { authorization: `Bearer ${idToken}` }, body: JSON.stringify(body) };
    const text = await (await answer(new Request(`http://localhost${path}`, request))).text();
    const { error, ...reply } = JSON.parse(text || '{}');
    return error ? (error.details[0]?.reason ?? error.status) : reply;
  };
  const giftsOf = (uid: string) =>
    documents.list('sentReferralGifts', { where: [['receiverId', '==', uid]] });
  const follow = async (uid: string) => {
    await ask(uid, '/v1/links/GIFT:execute-action', { userAgent: 'test' }, 'PUT');
    return giftsOf(uid)[0]?.id ?? '';
  };
  // The request names another seller, product and quantity than the gift's, which must be ignored.
  const claim = (uid: string, sentReferralGiftId: string) =>
    ask(uid, '/v2/orders', {
      source: { type: 'REFERRAL_GIFTING', sentReferralGiftId },
      sellerId: 'ada',
      listingId: 'piano',
      quantity: 2,
      paymentType: 'empty',
      shippingAddress: sampleAddress,
      buyerName: uid,
      userAgent: 'test',
      requestTrackingID: String(Math.random()),
    });
  return { hub, documents, ask, giftsOf, follow, claim };
};

test.each([
  ['bo', 'https://app.test/u_ada', 'ada'],
  ['bo', 'https://app.test/profile/ada/reviews', 'ada'],
  ['bo', 'https://app.test/@ada_1', 'ada'],
  ['di', 'https://app.test/clay?utm_source=x', 'ines'],
  ['bo', 'https://app.test/clay?c=GIFT', 'ada'],
  ['bo', 'https://app.test/u_nobody', 'INVALID_ARGUMENT'],
  ['bo', 'https://app.test/?c=../profiles/ada', 'INVALID_ARGUMENT'],
  ['bo', 'http:', 'INVALID_ARGUMENT'],
  ['ada', 'https://app.test/u_ada', 'FAILED_PRECONDITION'],
  ['ed', 'https://app.test/u_ada', 'FAILED_PRECONDITION'],
])('if %s claims to be invited by %s, the inviter or error is %s', async (uid, url, outcome) => {
  const { documents, ask } = openMarket();
  const claim = (address: string) =>
    ask(uid, `/v1/users/${uid}:set-invited-by`, { url: address, userAgent: '' });
  const reply = await claim(url);
  const inviter = documents.get(`userStats/${uid}`)?.referrerUserId;
  expect(inviter ?? reply).toBe(outcome);
  if (!inviter) return;
  expect(documents.get(`userStats/${inviter}`)).toEqual({ referralCount: 1 });
  expect(await claim('https://app.test/u_cy')).toBe('ALREADY_EXISTS');
});

test('a gift link records recent users as referrals, and gives one gift to a user who has just signed up', async () => {
  const { documents, giftsOf, follow } = openMarket();
  const people = ['bo', 'bo', 'di', 'ed', 'ada'];
  for (const uid of people) await follow(uid);
  expect(people.map((uid) => giftsOf(uid).length)).toEqual([1, 1, 0, 0, 0]);
  expect(documents.list('userStats/ada/userReferrals')).toMatchObject([
    { id: 'bo', data: { type: 'SHARE', share: { link: { shareTarget: { type: 'REFERRAL_GIFTING' } } } } },
    { id: 'di' },
  ]);
});

test('only its receiver can claim a gift, once and for free, and only for the product that was sent', async () => {
  const { hub, documents, giftsOf, follow, claim } = openMarket();
  followGiftListings(hub);
  const gift = await follow('bo');
  expect(await claim('cy', gift)).toBe('NOT_FOUND');
  expect(await claim('bo', gift)).toMatchObject({
    sellerId: 'ines',
    listingId: 'tea',
    variantId: 'big',
    quantity: 1,
    total: 0,
  });
  expect(await claim('bo', gift)).toBe('FAILED_PRECONDITION');
  await follow('bo');
  expect(giftsOf('bo')).toMatchObject([{ data: { received: true } }]);
  expect(documents.get('referralGifts/tea')).toMatchObject({
    givenTimes: 1,
    listing: { variants: [{ quantity: 1 }] },
  });
});

test.each<[string, (documents: Documents, gift: string) => void]>([
  ['referral_gift_not_exist', (documents) => documents.delete('referralGifts/tea')],
  ['referral_gift_not_active', (documents) => documents.update('referralGifts/tea', { active: false })],
  ['public_listing_not_exist', (documents) => documents.delete('stores/ines/publicListings/tea')],
  ['SELLER_BLOCKED', (documents) => documents.set('stores/ines/blocked/bo', {})],
  [
    'inventory_sold_out',
    (documents) =>
      documents.update('stores/ines/publicListings/tea', { variants: [{ id: 'big', quantity: 0 }] }),
  ],
  [
    'FAILED_PRECONDITION',
    (documents, gift) => documents.update(`sentReferralGifts/${gift}`, { expiredAt: daysAgo(0) }),
  ],
])('a claim that is refused with %s leaves the gift unclaimed', async (reason, meanwhile) => {
  const { documents, giftsOf, follow, claim } = openMarket();
  const gift = await follow('bo');
  meanwhile(documents, gift);
  expect(await claim('bo', gift)).toBe(reason);
  expect(giftsOf('bo')).toMatchObject([{ data: { received: false } }]);
  expect(documents.list('orders')).toEqual([]);
});

test('a gift can be exchanged only by its receiver before claiming it, and inactive gifts cannot be sent', async () => {
  const { documents, ask, follow, claim } = openMarket();
  const gift = await follow('bo');
  const exchange = (uid: string, referralGiftId: string) =>
    ask(uid, `/v1/users/${uid}/sentReferralGifts/${gift}:modifyListing`, { referralGiftId });
  expect(await exchange('cy', 'mug')).toBe('NOT_FOUND');
  expect(await exchange('bo', 'tea')).toBe('INVALID_ARGUMENT');
  await exchange('bo', 'mug');
  const order = await claim('bo', gift);
  expect([order.listingId, order.variantId]).toEqual(['mug', undefined]);
  expect(await exchange('bo', 'mug')).toBe('FAILED_PRECONDITION');

  documents.update('referralGifts/mug', { active: false });
  const shareTarget = { type: 'REFERRAL_GIFTING', referralGiftId: 'mug' };
  const link = { type: 'REFERRAL_GIFTING', method: 'SMS', actions: {}, shareTarget };
  expect(await ask('ada', '/v1/links', link)).toBe('referral_gift_not_active');
});
