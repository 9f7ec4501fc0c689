import { allHandlers } from '@backend/handlers/allHandlers';
import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';
import { newId } from '@/wire/paths';
import { Timestamp } from '@/wire/values';

const home = {
  firstName: 'Ann',
  lastName: 'Lee',
  primaryPhone: '+15550100',
  email: 'ann@example.com',
  line1: '1 Elm St',
  city: 'Austin',
  state: 'TX',
  postalCode: '78701',
  country: 'US',
};

const openShow = async () => {
  const hub = createHub();
  const { documents, accounts } = hub;
  documents.set('liveStreams/show', {
    primary: { userId: 'host', status: { finished: false } },
    shippingMode: ['shipping'],
  });
  const bear = { name: 'Bear', price: 90, quantity: 1 };
  for (const place of ['liveStreams/show/listings', 'stores/host/publicListings'])
    documents.set(`${place}/bear`, bear);
  for (const uid of ['host', 'ann', 'bob']) {
    accounts.put({ uid });
    documents.set(`profiles/${uid}`, { firstName: uid });
    documents.set(`payments/${uid}/creditCards/visa`, { stripePaymentMethodId: `pm_${uid}` });
  }
  const answer = createRouter(allHandlers, hub, { send: () => {} });
  const call = async (uid: string, path: string, body: object = {}) => {
    const { idToken } = accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) });
    const request = new Request(`http://localhost${path}`, {
      method: 'POST',
      headers: { authorization: `Bearer ${idToken}` },
      body: JSON.stringify(body),
    });
    const response = await answer(request);
    const text = await response.text();
    const reply = text ? JSON.parse(text) : {};
    return response.ok ? reply : reply.error.status;
  };
  const inShow = (uid: string, path: string, body?: object) =>
    call(uid, `/v1/live-streams/show${path}`, body);
  const { id } = await inShow('host', ':start-auction', { listingId: 'bear', startingPrice: 20 });
  const rule = (action: string, body?: object, by = 'host') => inShow(by, `/auctions/${id}${action}`, body);
  const bid = (uid: string, bidPrice: number) => rule(':bid', { bidPrice }, uid);
  const auctionPath = `liveStreams/show/auctions/${id}`;
  const auction = () => documents.get(auctionPath);
  const bids = () => documents.list(`${auctionPath}/bids`, { order: [['createdAt', 'desc']] });
  const send = (to: string, more: object = {}) =>
    inShow('host', '/send-items', {
      listingId: 'bear',
      quantity: 1,
      to,
      price: 25,
      needShippingFee: true,
      auctionId: id,
      ...more,
    });
  const order = (uid: string, more: object) =>
    call(uid, '/v2/orders', {
      listingId: 'bear',
      liveStreamId: 'show',
      quantity: 1,
      sellerId: 'host',
      buyerName: uid,
      userAgent: 'test',
      requestTrackingID: newId(),
      ...more,
    });
  const buy = (uid: string, more?: object) =>
    order(uid, {
      shippingAddress: home,
      paymentType: 'credit',
      stripePaymentMethodId: `pm_${uid}`,
      ...more,
    });
  const accept = (uid: string, sendItemId: string) => buy(uid, { sendItemId });
  return { documents, auctionPath, inShow, rule, bid, auction, bids, send, order, buy, accept };
};

test('removing a bid or blocking a bidder restores the previous leader, and the leader at the end wins', async () => {
  const { rule, bid, auction, bids } = await openShow();
  expect(await rule(':finish')).toBe('FAILED_PRECONDITION');
  await bid('ann', 25);
  await bid('bob', 30);
  expect(await rule(`/bids/${bids()[0]?.id}:invalidate`, {}, 'ann')).toBe('PERMISSION_DENIED');
  await rule(`/bids/${bids()[0]?.id}:invalidate`);
  await bid('bob', 26);
  await rule(':block-user', { userId: 'bob' });
  expect(await bid('bob', 90)).toBe('PERMISSION_DENIED');

  await rule(':finish');
  expect(auction()).toMatchObject({
    status: 'CLOSED',
    winnerBid: { userId: 'ann', bidPrice: 25 },
    winnerBidId: bids().at(-1)?.id,
  });
  expect(await rule(':block-user', { userId: 'ann' })).toBe('FAILED_PRECONDITION');
});

test.each([
  ['cancels an auction that is still running', 1, { status: 'CANCELED' }],
  [
    'lets the leading bidder win an auction whose time has run out',
    90,
    { status: 'CLOSED', winnerBid: { userId: 'ann' } },
  ],
])('ending a show %s', async (_, secondsLater, outcome) => {
  const { documents, auctionPath, inShow, bid, auction } = await openShow();
  const timer = { startAt: Timestamp.now(), durationSeconds: 60, countdownSeconds: 10 };
  documents.update(auctionPath, { timer });
  await bid('ann', 25);
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + secondsLater * 1000);
  await inShow('host', ':finish');
  clock.mockRestore();
  expect(auction()).toMatchObject(outcome);
});

test('only the winner can accept the item, once, at the winning bid; a declined item can be sent again', async () => {
  const { documents, inShow, rule, bid, auction, send, accept } = await openShow();
  // Ann has signed in but never entered her name, so she has no profile.
  documents.delete('profiles/ann');
  await bid('ann', 25);
  expect(await send('ann')).toBe('FAILED_PRECONDITION');
  await rule(':finish');
  expect(await send('bob')).toBe('FAILED_PRECONDITION');

  const first = await send('ann');
  expect(auction()?.sendItemStatus).toBe('PROCESSING');
  expect([await send('ann'), await rule(':cancel')]).toEqual(['FAILED_PRECONDITION', 'FAILED_PRECONDITION']);
  expect(await inShow('bob', `/send-items/${first.id}:reject`)).toBe('NOT_FOUND');
  await inShow('ann', `/send-items/${first.id}:reject`);
  expect(auction()?.sendItemStatus).toBe(' REJECTED');
  expect(await accept('ann', first.id)).toBe('FAILED_PRECONDITION');

  const { id } = await send('ann', { needShippingFee: false });
  expect(await accept('bob', id)).toBe('NOT_FOUND');
  expect(await accept('ann', id)).toMatchObject({
    total: 27.06,
    shippingFee: 0,
    sellerId: 'host',
    sendItem: { price: 25 },
  });
  expect(auction()?.sendItemStatus).toBe('CONFIRMED');
  expect(documents.get('liveStreams/show/listings/bear')?.quantity).toBe(0);
  expect(await accept('ann', id)).toBe('FAILED_PRECONDITION');
});

test('nobody can buy the auctioned piece before its winner has answered, neither in the show nor in the store', async () => {
  const { documents, rule, bid, send, buy, accept } = await openShow();
  const buyAnywhere = async () => [await buy('bob'), await buy('bob', { liveStreamId: undefined })];
  const refused = ['FAILED_PRECONDITION', 'FAILED_PRECONDITION'];
  await bid('ann', 25);
  expect(await buyAnywhere()).toEqual(refused);
  await rule(':finish');
  expect(await buyAnywhere()).toEqual(refused);
  const { id } = await send('ann');
  expect(await buyAnywhere()).toEqual(refused);
  expect(await accept('ann', id)).toMatchObject({ sendItem: { price: 25 } });

  documents.update('liveStreams/show/listings/bear', { quantity: 1 });
  expect(await buy('bob')).toMatchObject({ total: expect.any(Number) });
});

type Show = Awaited<ReturnType<typeof openShow>>;
test.each<[string, (show: Show) => Promise<unknown>]>([
  ['the host has cancelled the auction', ({ rule }) => rule(':cancel')],
  ['the show has ended', ({ inShow }) => inShow('host', ':finish')],
  [
    'the time has run out without a bid',
    async ({ documents, auctionPath }) =>
      documents.update(auctionPath, {
        timer: { startAt: Timestamp.fromMillis(0), durationSeconds: 30, countdownSeconds: 15 },
      }),
  ],
  [
    'the winner has declined',
    async ({ inShow, rule, bid, send }) => {
      await bid('ann', 25);
      await rule(':finish');
      await inShow('ann', `/send-items/${(await send('ann')).id}:reject`);
    },
  ],
])('the auctioned piece can be bought once %s', async (_, end) => {
  const show = await openShow();
  await end(show);
  expect(await show.buy('bob')).toMatchObject({ total: expect.any(Number) });
});

test('all but one piece of an auctioned product can be bought, whichever variants they are', async () => {
  const { documents, buy } = await openShow();
  const listing = 'liveStreams/show/listings/bear';
  documents.update(listing, { quantity: 3 });
  expect([await buy('bob', { quantity: 3 }), await buy('bob', { quantity: 2 })]).toEqual([
    'FAILED_PRECONDITION',
    expect.objectContaining({ quantity: 2 }),
  ]);
  const variants = ['red', 'blue'].map((id) => ({ id, name: id, price: 90, quantity: 1 }));
  documents.update(listing, { variants });
  expect([await buy('bob', { variantId: 'red' }), await buy('bob', { variantId: 'blue' })]).toEqual([
    expect.objectContaining({ quantity: 1 }),
    'FAILED_PRECONDITION',
  ]);
});

test('a host can gift products from their own show for free, but not from another host’s show', async () => {
  const { documents, order } = await openShow();
  documents.set('liveStreams/other', { primary: { userId: 'bob' }, shippingMode: ['shipping'] });
  documents.set('liveStreams/other/listings/vase', { name: 'Vase', price: 50 });
  documents.set('privateProfiles/ann', { ...documents.get('privateProfiles/ann'), defaultAddress: home });
  const gift = { recipientId: 'ann', paymentType: 'credit' };
  expect(await order('host', gift)).toMatchObject({
    total: 0,
    sendItem: { price: 0 },
    gifting: { recipientId: 'ann' },
  });
  expect(documents.get('liveStreams/show/listings/bear')?.quantity).toBe(0);
  const others = { ...gift, liveStreamId: 'other', listingId: 'vase' };
  expect(await order('host', others)).toBe('FAILED_PRECONDITION');
});
