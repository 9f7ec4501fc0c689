import { pickupAddressHandlers } from '@backend/handlers/stores/pickupAddresses';
import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';
import { Timestamp } from '@/wire/values';
import { liveStreamHandlers } from './liveStreams';
import { newLiveStreamHandlers } from './newLiveStreams';

const openMarket = () => {
  const hub = createHub();
  const { documents, accounts } = hub;
  documents.set('profiles/mia', { userType: 'verifiedSeller', storeFrontName: 'Cuddle Post' });
  documents.set('profiles/ann', { userType: 'normal' });
  documents.set('stores/mia', { name: 'Cuddle Post', showCustomization: { tippingEnabled: true } });
  documents.set('upcomingShows/tonight', { userId: 'mia', title: 'Tonight' });
  documents.set('upcomingShows/hers', { userId: 'ines', title: 'Not yours' });
  const handlers = { ...newLiveStreamHandlers, ...liveStreamHandlers, ...pickupAddressHandlers };
  const answer = createRouter(handlers, hub, { send: () => {} });
  const ask = async (method: string, path: string, uid: string, body?: object) => {
    accounts.put({ uid });
    const { idToken } = accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) });
    const response = await answer(
      new Request(`http://localhost/v1/${path}`, {
        method,
        headers: { authorization: `Bearer ${idToken}`, 'x-device-id': 'camera' },
        body: body && JSON.stringify(body),
      }),
    );
    const text = await response.text();
    return text ? JSON.parse(text) : response.status;
  };
  return { documents, ask };
};

const request = {
  title: ' Bears before bedtime ',
  permission: 'all',
  device: 'camera',
  versionTag: '1.0.0',
  shippingMode: ['shipping'],
  isNftGated: false,
  isPatreonGated: false,
};

test('a show stays in its green room, and its announcement unchanged, until the host starts it', async () => {
  const { documents, ask } = openMarket();
  const watched = 'privateProfiles/ann/watchLists/tonight';
  documents.set(watched, { upcomingShow: { title: 'Tonight' } });
  const enter = () => ask('POST', 'live-streams', 'mia', { ...request, upcomingShowId: 'tonight' });
  const start = (id: string, uid = 'mia') => ask('POST', `live-streams/${id}:start`, uid);
  const { id } = await enter();
  const show = () => documents.get(`liveStreams/${id}`);
  documents.set('liveStreams/other', { ...show() });
  expect(show()).toMatchObject({
    showCustomization: { tippingEnabled: true },
    title: 'Bears before bedtime',
    upcomingShow: { id: 'tonight' },
    primary: { userId: 'mia', device: 'camera', status: { initialized: false, finished: false } },
  });
  expect((await start(id, 'ann')).error.status).toBe('PERMISSION_DENIED');
  expect(show()).toMatchObject({ primary: { status: { initialized: false } } });
  expect(documents.get('upcomingShows/tonight')).toEqual({ userId: 'mia', title: 'Tonight' });

  documents.update(`liveStreams/${id}`, { 'primary.status.available': false });
  await start(id);
  expect(show()).toMatchObject({
    primary: { status: { initialized: true, available: true } },
    startedAt: expect.any(Timestamp),
  });
  expect(documents.get('upcomingShows/tonight')).toMatchObject({ liveStreamId: id });
  expect(documents.get(watched)).toEqual({ upcomingShow: { title: 'Tonight', liveStreamId: id } });
  for (const second of [await start('other'), await enter()])
    expect(second.error).toMatchObject({
      status: 'FAILED_PRECONDITION',
      message: 'This upcoming show has already started.',
    });
});

test('a seller who opens an upcoming show’s green room again finds what was prepared there', async () => {
  const { documents, ask } = openMarket();
  const enter = (change: object) => ask('POST', 'live-streams', 'mia', { ...request, ...change });
  const { id } = await enter({ upcomingShowId: 'tonight' });
  documents.set(`liveStreams/${id}/listings/bear`, { title: 'Barnaby Bear' });
  expect(await enter({ upcomingShowId: 'tonight', device: 'phone' })).toEqual({ id });
  expect(documents.get(`liveStreams/${id}`)).toMatchObject({ primary: { device: 'phone' } });
  expect(documents.list(`liveStreams/${id}/listings`)).toHaveLength(1);

  expect((await enter({})).id).not.toBe(id);
  expect((await enter({ upcomingShowId: 'tonight', permission: 'no-one' })).id).not.toBe(id);
  documents.update(`liveStreams/${id}`, { 'primary.status.aborted': true });
  expect((await enter({ upcomingShowId: 'tonight' })).id).not.toBe(id);
});

test('an upcoming show that was held early is no longer listed as upcoming, but can be held again', async () => {
  const { documents, ask } = openMarket();
  for (const [id, hours] of Object.entries({ tonight: 3, tomorrow: 20 })) {
    const startsAt = Timestamp.fromMillis(Date.now() + hours * 3_600_000);
    documents.set(`upcomingShows/${id}`, { userId: 'mia', available: true, startsAt });
  }
  const enter = async () =>
    (await ask('POST', 'live-streams', 'mia', { ...request, upcomingShowId: 'tonight' })).id;
  const hold = async (id: string) => {
    await ask('POST', `live-streams/${id}:start`, 'mia');
    await ask('POST', `live-streams/${id}:finish`, 'mia');
  };
  const tonight = () => documents.get('upcomingShows/tonight');

  const leftBehind = await enter();
  await ask('POST', `live-streams/${leftBehind}:finish`, 'mia');
  expect(tonight()?.available).toBe(true);

  const first = await enter();
  await hold(first);
  expect(tonight()).toMatchObject({ available: false, historyLiveStreamIds: [first] });
  expect(documents.get('stores/mia')?.upcomingShowId).toBe('tomorrow');

  const second = await enter();
  await hold(second);
  expect(tonight()).toMatchObject({ liveStreamId: second, historyLiveStreamIds: [first, second] });
});

test.each([
  ['leaves a public upcoming show as it is', 'all', [true, undefined]],
  ['ends the upcoming show if that was announced as a practice', 'no-one', [false, 'practice']],
])('a practice %s', async (_what, permission, expected) => {
  const { documents, ask } = openMarket();
  documents.set('upcomingShows/tonight', { userId: 'mia', permission, available: true });
  documents.set('liveStreams/practice', {
    permission: 'no-one',
    upcomingShow: { id: 'tonight' },
    primary: { userId: 'mia', status: {} },
  });
  for (const step of ['start', 'finish']) await ask('POST', `live-streams/practice:${step}`, 'mia');
  const tonight = documents.get('upcomingShows/tonight');
  expect([tonight?.available, tonight?.liveStreamId]).toEqual(expected);
});

test.each([
  ['by a user who is not a seller', 'ann', {}, 'PERMISSION_DENIED'],
  ['without a title', 'mia', { title: '  ' }, 'INVALID_ARGUMENT'],
  ['with pickup but without a pickup address', 'mia', { shippingMode: ['pickup'] }, 'INVALID_ARGUMENT'],
  ['for another seller’s upcoming show', 'mia', { upcomingShowId: 'hers' }, 'NOT_FOUND'],
  ['in an event that does not exist', 'mia', { showEventId: 'spring' }, 'FAILED_PRECONDITION'],
])('a live show cannot be created %s', async (_, uid, change, status) => {
  const { documents, ask } = openMarket();
  const answer = await ask('POST', 'live-streams', uid, { ...request, ...change });
  expect(answer.error.status).toBe(status);
  expect(documents.list('liveStreams')).toEqual([]);
});

test('a store has one default pickup address: the first one until another is chosen', async () => {
  const { documents, ask } = openMarket();
  const place = 'stores/mia/pickup-addresses';
  const address = (line1: string) => ({
    firstName: 'Mia',
    lastName: 'Tanaka',
    primaryPhone: '2025550116',
    email: 'mia@cuddle.post',
    line1,
    city: 'San Jose',
    state: 'CA',
    country: 'US',
    postalCode: '95112',
  });
  const kept = () =>
    documents.list('stores/mia/pickupAddresses').map(({ id, data }) => ({ id, ...data })) as unknown as {
      id: string;
      line1: string;
      isDefault: boolean;
    }[];
  const defaults = () => kept().flatMap(({ line1, isDefault }) => (isDefault ? [line1] : []));
  await ask('POST', place, 'mia', address('1 Attic Row'));
  await ask('POST', place, 'mia', address('2 Cellar Row'));
  expect(defaults()).toEqual(['1 Attic Row']);

  const cellar = kept().find(({ line1 }) => line1 === '2 Cellar Row')?.id;
  await ask('PUT', `${place}/${cellar}:set-default`, 'mia');
  await ask('PUT', `${place}/${cellar}`, 'mia', address('3 Cellar Row'));
  expect(defaults()).toEqual(['3 Cellar Row']);
  expect((await ask('PUT', `${place}/${cellar}`, 'mia', {})).error.status).toBe('INVALID_ARGUMENT');
  expect((await ask('POST', place, 'ann', address('4 Cellar Row'))).error.status).toBe('PERMISSION_DENIED');
  expect(kept()).toHaveLength(2);

  const pickup = { ...request, shippingMode: ['pickup'], addressId: cellar };
  const { id } = await ask('POST', 'live-streams', 'mia', pickup);
  const show = JSON.stringify(documents.get(`liveStreams/${id}`));
  expect(show).toContain('3 Cellar Row');
  expect(show).not.toMatch(/2025550116|mia@cuddle.post/);
});
