import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';
import { readField } from '@/wire/documents';
import { liveStreamHandlers } from './liveStreams';
import { timerHandlers } from './timers';
import { twoWayStreamHandlers } from './twoWayStreams';

const openShow = () => {
  const hub = createHub();
  const { documents, accounts } = hub;
  documents.set('liveStreams/show', {
    primary: { userId: 'host', device: 'camera', status: { finished: false } },
  });
  documents.set('liveStreams/gated', { primary: { userId: 'host' }, isPatreonGated: true });
  documents.set('profiles/ann', { firstName: 'Ann', lastName: 'Lee' });
  const tokenOf = (uid: string) => {
    accounts.put({ uid });
    return accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) }).idToken;
  };
  const answer = createRouter({ ...liveStreamHandlers, ...twoWayStreamHandlers, ...timerHandlers }, hub, {
    send: () => {},
  });
  const ask = async (method: string, path: string, uid: string | null, body?: object, device = 'camera') => {
    const response = await answer(
      new Request(`http://localhost/v1/live-streams/${path}`, {
        method,
        headers: { ...(uid && { authorization: `Bearer ${tokenOf(uid)}` }), 'x-device-id': device },
        body: body && JSON.stringify(body),
      }),
    );
    const text = await response.text();
    return text ? JSON.parse(text) : response.status;
  };
  const post = (path: string, uid: string | null, body?: object) => ask('POST', path, uid, body);
  const put = (path: string, uid: string | null, body?: object, device?: string) =>
    ask('PUT', path, uid, body, device);
  return { documents, post, put };
};

test('the host can see who is watching, and current and total viewers are counted', async () => {
  const { documents, post } = openShow();
  const audience = () => documents.get('publicLiveStreamStates/show');
  await post('show:startWatching', 'ann', { deviceId: 'phone' });
  await post('show:startWatching', 'bob', { deviceId: 'phone' });
  expect(documents.get('liveStreams/show/viewers/ann')).toMatchObject({ firstName: 'Ann', isWatching: true });
  expect(audience()).toEqual({ isLive: true, activeViewer: 2, uniqViewer: 2 });
  await post('show:stopWatching', 'ann');
  await post('show:stopWatching', 'somebody who never came');
  expect(documents.get('liveStreams/show/viewers/ann')).toMatchObject({ isWatching: false });
  expect(audience()).toEqual({ isLive: true, activeViewer: 1, uniqViewer: 2 });

  const visitor = await post('show:startWatching', null, { deviceId: 'phone' });
  expect(visitor.error.status).toBe('UNAUTHENTICATED');
  const nowhere = await post('no-such-show:startWatching', 'ann', { deviceId: 'phone' });
  expect(nowhere.error.status).toBe('NOT_FOUND');
});

test('anybody can watch an open show, only its host can broadcast, and a gated show returns why entry is refused', async () => {
  const { post } = openShow();
  const ask = (show: string, uid: string | null, publish = false) =>
    post(`${show}:generateTokens`, uid, { deviceId: 'camera', publish });
  expect((await ask('show', null)).rtmComments.channel).toBe((await ask('show', 'ann')).rtmComments.channel);
  expect((await ask('show', 'host', true)).rtc.uid).toContain('camera');
  expect((await ask('show', 'ann', true)).error.status).toBe('PERMISSION_DENIED');
  expect((await ask('gated', 'ann')).error.details[0].reason).toBe('patreon_permission_denied');
  expect((await ask('gated', 'host')).rtc).toBeDefined();
  const asHost = await post('show:generateTokens', null, { deviceId: 'host camera' });
  expect(asHost.error.status).toBe('INVALID_ARGUMENT');
});

test('only the host can end a show', async () => {
  const { documents, post } = openShow();
  const isOver = () => readField(documents.get('liveStreams/show'), 'primary.status.finished');
  expect((await post('show:finish', 'ann')).error.status).toBe('PERMISSION_DENIED');
  expect((await post('show:finish', null)).error.status).toBe('UNAUTHENTICATED');
  expect(isOver()).toBe(false);
  await post('show:finish', 'host');
  expect(isOver()).toBe(true);
  expect(documents.get('publicLiveStreamStates/show')).toMatchObject({ isLive: false });
});

test('a host can pause a show and resume it on another device, while viewers stay in the same channel', async () => {
  const { documents, post, put } = openShow();
  documents.set('liveStreams/show', { primary: { userId: 'host', device: 'demo-host', status: {} } });
  const show = () => {
    const liveStream = documents.get('liveStreams/show');
    return [readField(liveStream, 'primary.status.available'), readField(liveStream, 'streamPausedText')];
  };
  const channel = async () => (await post('show:generateTokens', 'ann', { deviceId: 'phone' })).rtc.channel;
  const before = await channel();

  expect((await put('show:resume', 'ann', { device: 'phone' })).error.status).toBe('PERMISSION_DENIED');
  await put('show:resume', 'host', { device: 'camera' });
  expect([...show(), await channel()]).toEqual([true, '', before]);
  await put('show:pause', 'host', { manually: false }, 'demo-host');
  expect(show()).toEqual([true, '']);
  await put('show:pause', 'host', { manually: false });
  expect(show()).toEqual([false, '']);
  await put('show:resume', 'host');
  await put('show:pause', 'host', { manually: true, streamPausedText: 'Tea!' });
  expect(show()).toEqual([false, 'Tea!']);
  await put('show:resume', 'host');
  expect(show()).toEqual([true, '']);
});

test('only the host can start a call, only the called viewer can answer, and the call history stores the times', async () => {
  const { documents, post } = openShow();
  const call = (uid: string, secondaryUserId: string) =>
    post('show:create-two-way-stream', uid, { secondaryUserId });
  const answer = (uid: string, device: string) => post('show:connect-two-way-stream', uid, { device });
  const guest = () => documents.get('liveStreams/show')?.secondary;
  for (const [caller, called, status] of [
    ['ann', 'ann', 'PERMISSION_DENIED'],
    ['host', 'host', 'INVALID_ARGUMENT'],
    ['host', 'nobody', 'NOT_FOUND'],
    ['host', 'ann/followings/host', 'NOT_FOUND'],
  ] as const)
    expect((await call(caller, called)).error.status).toBe(status);

  await call('host', 'ann');
  expect((await answer('bob', 'phone')).error.status).toBe('PERMISSION_DENIED');
  expect(guest()).toMatchObject({ userId: 'ann', device: null });
  await answer('ann', 'phone');
  expect((await answer('ann', 'tablet')).error.status).toBe('FAILED_PRECONDITION');
  expect(guest()).toMatchObject({ userId: 'ann', device: 'phone' });

  await post('show:finish', 'host');
  expect(guest()).toBeNull();
  expect(documents.get('liveStreams/show/twoWayStreamRecords/ann')).toMatchObject({
    viewer: { firstName: 'Ann' },
    connectedAt: expect.anything(),
    endedAt: expect.anything(),
  });
  expect((await call('host', 'ann')).error.status).toBe('FAILED_PRECONDITION');
});

test('only the host and the guest can end their call', async () => {
  const { documents, post } = openShow();
  for (const streamer of ['host', 'guest']) {
    documents.update('liveStreams/show', { secondary: { userId: 'guest', device: 'phone' } });
    for (const [uid, status] of [
      ['ann', 'PERMISSION_DENIED'],
      [null, 'UNAUTHENTICATED'],
    ] as const)
      expect((await post('show:end-two-way-stream', uid)).error.status).toBe(status);
    expect(documents.get('liveStreams/show')?.secondary).toMatchObject({ userId: 'guest' });
    await post('show:end-two-way-stream', streamer);
    expect(documents.get('liveStreams/show')?.secondary).toBeNull();
  }
});

test('a new timer replaces the previous ones, but a refused timer does not', async () => {
  const { documents, post } = openShow();
  const add = (name: string, maxDate: string) =>
    post('show/timers', 'host', { name, type: 'DATE_TIME', maxDate });
  await add('Run out', '2020-01-01T12:00:00.000Z');
  await add('Next drop', '2090-01-01T12:00:00.000Z');
  await add(' ', '2090-01-01T12:00:00.000Z');
  const running = documents.list('liveStreams/show/timers', { where: [['status', '==', 'RUNNING']] });
  expect(running.map(({ data }) => data.name)).toEqual(['Next drop']);
});
