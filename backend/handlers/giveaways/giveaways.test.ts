import { allHandlers } from '@backend/handlers/allHandlers';
import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';
import type { GiveawayRow } from '@/api/models/search';
import { newId } from '@/wire/paths';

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
const live = { show: 'liveStreams/show', address: '/v1/live-streams/show', named: { liveStreamId: 'show' } };
const upcoming = {
  show: 'upcomingShows/show',
  address: '/v1/upcoming-shows/show',
  named: { upcomingShowId: 'show' },
};
const bear = { listingId: 'bear', variantId: 'brown' };

const openGiveaway = async (
  { show, address, named }: typeof live | typeof upcoming,
  criteria: string[] = [],
) => {
  const hub = createHub();
  const { documents, accounts } = hub;
  documents.set(live.show, { primary: { userId: 'host' }, shippingMode: ['shipping'] });
  documents.set(upcoming.show, { userId: 'host' });
  documents.set('stores/host/listings/bear', {
    name: 'Bear',
    variants: [{ id: 'brown', price: 90, quantity: 2 }],
  });
  documents.set('stores/host/listings/vase', { name: 'Vase', quantity: 0 });
  documents.set('stores/ann/listings/car', { name: 'Car' });
  for (const uid of ['host', 'ann', 'bob']) {
    accounts.put({ uid });
    documents.set(`profiles/${uid}`, { firstName: uid });
    documents.set(`payments/${uid}/creditCards/visa`, { stripePaymentMethodId: `pm_${uid}` });
  }
  const answer = createRouter(allHandlers, hub, { send: () => {} });
  /** Resolves to the response; for an error, to the condition that isn't met or else to the status. */
  const call = async (uid: string, path: string, body?: object, method = 'POST') => {
    const { idToken } = accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) });
    const headers = { authorization: `Bearer ${idToken}` };
    const response = await answer(
      new Request(`http://localhost${path}`, { method, headers, body: body && JSON.stringify(body) }),
    );
    const text = await response.text();
    const reply = text ? JSON.parse(text) : 'OK';
    return response.ok ? reply : (reply.error.details[0]?.metadata?.criteriaType ?? reply.error.status);
  };
  const create = (uid: string, more: object = {}) =>
    call(uid, `${address}/giveaway-items`, {
      ...bear,
      title: 'Hugs',
      description: '',
      coverImages: [],
      criteria,
      ...more,
    });
  const { id } = await create('host');
  const path = `${show}/giveawayItems/${id}`;
  const act = (uid: string, action: string, body?: object) =>
    call(uid, `${address}/giveaway-items/${id}${action}`, body);
  const prizeOf = (uid: string) =>
    documents.list(`${show}/sendItems`, { where: [['toUserId', '==', uid]] })[0]?.id;
  return {
    documents,
    call,
    create,
    act,
    enter: (uid: string) => act(uid, '/entrants'),
    pick: (winner: string, by = 'host') =>
      act(by, ':createWinner', { winnerIds: [winner], needShippingFee: false, quantity: 3, price: 50 }),
    decline: (uid: string) => call(uid, `${address}/send-items/${prizeOf(uid)}:reject`, {}),
    accept: (uid: string) =>
      call(uid, '/v2/orders', {
        ...named,
        ...bear,
        sendItemId: prizeOf(uid),
        quantity: 1,
        sellerId: 'host',
        buyerName: uid,
        userAgent: 'test',
        shippingAddress: home,
        paymentType: 'credit',
        stripePaymentMethodId: `pm_${uid}`,
        requestTrackingID: newId(),
      }),
    giveaway: () => documents.get(path),
    entrants: () =>
      documents.list(`${path}/entrants`).map(({ id: uid, data }) => [uid, data.status, data.isWinner]),
    steps: () =>
      documents
        .list(`${show}/comments`, { order: [['createdAt', 'asc']] })
        .map(({ data }) => `${data.status} ${data.userId}`),
  };
};

test.each([live, upcoming])(
  'in $show, the host can pick a second winner if the first declines, and the prize is free',
  async (place) => {
    const { enter, pick, decline, accept, giveaway, entrants, steps } = await openGiveaway(place);
    expect([await enter('ann'), await enter('ann'), await enter('host')]).toEqual([
      'OK',
      'ALREADY_EXISTS',
      'PERMISSION_DENIED',
    ]);
    expect([await pick('bob'), await pick('ann', 'ann')]).toEqual([
      'FAILED_PRECONDITION',
      'PERMISSION_DENIED',
    ]);
    await enter('bob');

    await pick('ann');
    expect(giveaway()).toMatchObject({ status: 'sellerPickedWinner', totalEntrants: 2 });
    expect(await pick('bob')).toBe('FAILED_PRECONDITION');
    await decline('ann');
    expect(giveaway()?.status).toBe('winnerDeclined');

    await pick('bob');
    expect(await accept('bob')).toMatchObject({
      total: 0,
      sendItem: { price: 0 },
      quantity: 1,
      variantId: 'brown',
    });
    expect([giveaway()?.status, await pick('ann')]).toEqual(['finished', 'FAILED_PRECONDITION']);
    expect(entrants()).toEqual([
      ['ann', 'reject', true],
      ['bob', 'confirm', true],
    ]);
    expect(steps().sort()).toEqual([
      'created host',
      'sellerPickedWinner ann',
      'sellerPickedWinner bob',
      'userJoined ann',
      'userJoined bob',
      'winnerAccepted bob',
      'winnerDeclined ann',
    ]);
  },
);

test.each([
  ['by a viewer', 'ann', {}, 'PERMISSION_DENIED'],
  ['of another store’s listing', 'host', { listingId: 'car' }, 'NOT_FOUND'],
  ['without a chosen variant', 'host', { variantId: undefined }, 'INVALID_ARGUMENT'],
  ['of a sold-out listing', 'host', { listingId: 'vase', variantId: undefined }, 'FAILED_PRECONDITION'],
  ['with an unknown condition', 'host', { criteria: ['PayToEnter'] }, 'INVALID_ARGUMENT'],
])('a giveaway %s is refused', async (_case, uid, request, refusal) => {
  expect(await (await openGiveaway(live)).create(uid, request)).toBe(refusal);
});

test.each([
  ['whom the store has blocked', 'stores/host/blocked/ann', {}, 'PERMISSION_DENIED'],
  ['who is blocked in the show', 'liveStreams/show/blocked/ann', {}, 'PERMISSION_DENIED'],
  ['who has not been admitted to a gated show', live.show, { isNftGated: true }, 'PERMISSION_DENIED'],
  [
    'who arrives after the show has ended',
    live.show,
    { primary: { status: { finished: true } } },
    'FAILED_PRECONDITION',
  ],
])('a viewer %s cannot enter a giveaway', async (_case, path, fields, refusal) => {
  const { documents, enter, giveaway } = await openGiveaway(live);
  documents.set(path, fields, { merge: true });
  expect([await enter('ann'), giveaway()?.totalEntrants]).toEqual([refusal, 0]);
});

test.each([live, upcoming])(
  'in $show, the host can cancel a giveaway while its winner has not answered and the prize is sold out',
  async (place) => {
    const { documents, enter, pick, accept, decline, act, giveaway, entrants } = await openGiveaway(place);
    await enter('ann');
    const stock = (quantity: number) =>
      documents.update('stores/host/listings/bear', { variants: [{ id: 'brown', price: 90, quantity }] });
    stock(0);
    expect([await pick('ann'), giveaway()?.status]).toEqual(['FAILED_PRECONDITION', 'created']);
    stock(1);
    await pick('ann');
    stock(0);
    expect([await act('host', ':cancel'), giveaway()?.status]).toEqual(['OK', 'canceled']);
    stock(1);
    expect([await accept('ann'), await decline('ann')]).toEqual([
      'FAILED_PRECONDITION',
      'FAILED_PRECONDITION',
    ]);
    expect([giveaway()?.status, entrants()]).toEqual(['canceled', [['ann', 'reject', true]]]);
  },
);

test('ending a show cancels its open giveaways, but a picked winner can still accept the prize', async () => {
  const { documents, call, create, enter, pick, accept, giveaway } = await openGiveaway(live);
  await enter('ann');
  await pick('ann');
  const open = await create('host');
  await call('host', `${live.address}:finish`, {});
  expect(documents.get(`${live.show}/giveawayItems/${open.id}`)?.status).toBe('canceled');
  await accept('ann');
  expect(giveaway()?.status).toBe('finished');
});

test('only viewers who have shared the show themselves can enter, and nobody can enter a cancelled giveaway', async () => {
  const { call, act, enter } = await openGiveaway(live, ['ShareToEnter']);
  const share = (uid: string) =>
    call(uid, `${live.address}/comments/${uid}_shared`, { comment: { type: 'share' } });
  const check = (uid: string, by = uid) => act(by, `/entrants/${uid}:checkEligibility`);
  await share('bob');
  expect([await check('ann'), await enter('ann'), await check('bob', 'ann')]).toEqual([
    'ShareToEnter',
    'ShareToEnter',
    'PERMISSION_DENIED',
  ]);
  await share('ann');
  expect([await check('ann'), await enter('ann')]).toEqual(['OK', 'OK']);
  expect([await act('ann', ':cancel'), await act('host', ':cancel'), await enter('bob')]).toEqual([
    'PERMISSION_DENIED',
    'OK',
    'FAILED_PRECONDITION',
  ]);
});

test('users can list only the giveaways that they have hosted or entered themselves', async () => {
  const { call, enter, pick } = await openGiveaway(live);
  await enter('ann');
  await pick('ann');
  const search = async (uid: string, of: string, more = '') => {
    const reply = await call(uid, `/v1/${of}/giveaways:search?pageNo=1&pageSize=30${more}`, undefined, 'GET');
    return (
      reply.data?.rows.map(
        (row: GiveawayRow) => `${row.giveawayItem.title} for ${row.latestWinner?.firstName}`,
      ) ?? reply
    );
  };
  expect(await search('ann', 'users/ann')).toEqual(['Hugs for ann']);
  expect(await search('bob', 'users/bob')).toEqual([]);
  expect(await search('host', 'stores/host', '&source=liveStream&showId=show')).toEqual(['Hugs for ann']);
  expect(await search('host', 'stores/host', '&source=upcomingShow&showId=show')).toEqual([]);
  expect(await search('host', 'stores/host', '&source=liveStream&showId=other')).toEqual([]);
  expect(await search('host', 'stores/host', '&source=theatre')).toBe('INVALID_ARGUMENT');
  expect(await search('ann', 'stores/ann')).toEqual([]);
  expect([await search('bob', 'users/ann'), await search('bob', 'stores/host')]).toEqual([
    'PERMISSION_DENIED',
    'PERMISSION_DENIED',
  ]);
});
