import { allHandlers } from '@backend/handlers/allHandlers';
import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';
import { Timestamp } from '@/wire/values';

const openShow = () => {
  const hub = createHub();
  const { documents, accounts } = hub;
  documents.set('liveStreams/show', { primary: { userId: 'host' } });
  documents.set('liveStreams/show/listings/bear', { name: 'Bear', price: 20 });
  documents.set('stores/host/listings/supplied', {
    name: 'Cup',
    price: 20,
    dropshipDetails: { supplierId: 's' },
  });
  const answer = createRouter(allHandlers, hub, { send: () => {} });
  const call = async (uid: string | null, path: string, body: object) => {
    if (uid) accounts.put({ uid });
    const token = uid && accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) }).idToken;
    const response = await answer(
      new Request(`http://localhost/v1/live-streams/show${path}`, {
        method: 'POST',
        headers: token ? { authorization: `Bearer ${token}` } : {},
        body: JSON.stringify(body),
      }),
    );
    if (response.ok) return 'done';
    const { error } = await response.json();
    return error.details[0]?.reason ?? error.status;
  };
  const start = (request: object, by: string | null = 'host') =>
    call(by, ':start-auction', { listingId: 'bear', startingPrice: 20, ...request });
  const auctionId = () => documents.list('liveStreams/show/auctions')[0]?.id ?? 'none';
  const path = () => `liveStreams/show/auctions/${auctionId()}`;
  const bid = (uid: string | null, bidPrice: unknown) =>
    call(uid, `/auctions/${auctionId()}:bid`, { bidPrice });
  const leader = () => {
    const [top] = documents.list(`${path()}/bids`, { order: [['createdAt', 'desc']], limit: 1 });
    return top && `${top.data.userId} ${top.data.bidPrice}`;
  };
  return { documents, start, bid, leader, path };
};

test('only the host can start an auction, one at a time, and it keeps a snapshot of the listing', async () => {
  const { documents, start, path } = openShow();
  expect(await start({}, null)).toBe('UNAUTHENTICATED');
  expect(await start({}, 'ann')).toBe('PERMISSION_DENIED');
  expect(await start({ listingId: 'bear/notes/1' })).toBe('INVALID_ARGUMENT');
  expect(await start({ listingId: 'no-such-thing' })).toBe('NOT_FOUND');
  expect(await start({ startingPrice: 'a lot' })).toBe('INVALID_ARGUMENT');
  expect(await start({ startingPrice: 0 })).toBe('INVALID_ARGUMENT');
  expect(await start({ startingPrice: 0.004 })).toBe('INVALID_ARGUMENT');
  expect(await start({ listingId: 'supplied', startingPrice: 19 })).toBe('INVALID_ARGUMENT');
  expect(await start({ timer: { durationSeconds: 5, countdownSeconds: 15 } })).toBe('INVALID_ARGUMENT');
  documents.set('stores/host/listings/sold-out', { name: 'Vase', price: 20, quantity: 0 });
  expect(await start({ listingId: 'sold-out' })).toBe('FAILED_PRECONDITION');

  const twice = await Promise.all([start({}), start({})]);
  expect(twice).toEqual(['done', 'FAILED_PRECONDITION']);
  documents.update('liveStreams/show/listings/bear', { price: 90 });
  expect(documents.get(path())).toMatchObject({
    status: 'ONGOING',
    listing: { id: 'bear', name: 'Bear', price: 20 },
    sendItemStatus: 'NONE',
  });
  documents.update(path(), { status: 'CLOSED' });
  expect(await start({ listingId: 'supplied' })).toBe('done');
});

test('of two equal bids at the same moment one succeeds, and the other is refused as too low', async () => {
  const { documents, start, bid, leader, path } = openShow();
  await start({});
  expect(await bid('ann', 20)).toBe('auction_low_bid_price');
  expect(await Promise.all([bid('ann', 21), bid('bob', 21)])).toEqual(['done', 'auction_low_bid_price']);
  expect(leader()).toBe('ann 21');
  expect(await bid(null, 30)).toBe('UNAUTHENTICATED');
  expect(await bid('host', 30)).toBe('PERMISSION_DENIED');
  expect(await bid('bob', 'everything')).toBe('INVALID_ARGUMENT');
  expect(await Promise.all([bid('bob', 25), bid('cat', 26)])).toEqual(['done', 'done']);
  expect(leader()).toBe('cat 26');

  const cats = documents.list(`${path()}/bids`, { where: [['userId', '==', 'cat']] })[0];
  documents.update(`${path()}/bids/${cats?.id}`, { isUserBlocked: true });
  expect(await bid('cat', 90)).toBe('PERMISSION_DENIED');
  expect(await bid('ann', 26)).toBe('done');
});

test('a finished show accepts no bids and no new auctions', async () => {
  const { documents, start, bid, leader, path } = openShow();
  await start({});
  documents.update('liveStreams/show', { 'primary.status.finished': true });
  expect([await bid('ann', 21), leader()]).toEqual(['FAILED_PRECONDITION', undefined]);
  documents.update(path(), { status: 'CLOSED' });
  expect(await start({})).toBe('FAILED_PRECONDITION');
});

test('a timed auction accepts bids until one second after its extended end', async () => {
  const { documents, start, bid, path } = openShow();
  await start({ timer: { durationSeconds: 30, countdownSeconds: 15 } });
  const beganAgo = (seconds: number) =>
    documents.update(path(), { 'timer.startAt': Timestamp.fromMillis(Date.now() - seconds * 1000) });
  beganAgo(30.5);
  expect(await bid('ann', 21)).toBe('done');
  beganAgo(40);
  expect(await bid('bob', 22)).toBe('done');
  for (const { id } of documents.list(`${path()}/bids`))
    documents.update(`${path()}/bids/${id}`, { createdAt: Timestamp.fromMillis(Date.now() - 17_000) });
  expect(await bid('ann', 23)).toBe('FAILED_PRECONDITION');
});
