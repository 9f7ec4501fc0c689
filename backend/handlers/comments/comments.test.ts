import { hideMutedComments } from '@backend/functions/hideMutedComments';
import { allHandlers } from '@backend/handlers/allHandlers';
import { addShowComment } from '@backend/handlers/shows/addShowComment';
import { createHub } from '@backend/hub/hub';
import { openClient, openSignedIn } from '@backend/hub/openClient';
import { createRouter } from '@backend/rest/router';

const openShow = () => {
  const hub = createHub();
  const { documents, accounts } = hub;
  documents.set('liveStreams/show', { primary: { userId: 'host', status: { finished: false } } });
  documents.set('liveStreams/earlier', { primary: { userId: 'host', status: { finished: true } } });
  documents.set('liveStreams/earlier/viewers/bob', {});
  documents.set('upcomingShows/next', { userId: 'host' });
  for (const [uid, firstName, lastName] of [
    ['ann', 'Ann', 'Lee'],
    ['bob', 'Bob', 'Ray'],
    ['host', 'Hana', 'Ito'],
  ])
    documents.set(`profiles/${uid}`, { firstName, lastName });
  const answer = createRouter(allHandlers, hub, { send: () => {} });
  const call = async (method: string, path: string, uid: string | null, body?: object) => {
    if (uid) accounts.put({ uid });
    const token = uid && accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) }).idToken;
    const response = await answer(
      new Request(`http://localhost/v1/${path}`, {
        method,
        headers: token ? { authorization: `Bearer ${token}` } : {},
        body: body && JSON.stringify(body),
      }),
    );
    const text = await response.text();
    return text ? (JSON.parse(text).error?.status ?? JSON.parse(text)) : 'done';
  };
  const say = (
    uid: string | null,
    id: string,
    content: string,
    mentions: object[] = [],
    show = 'live-streams/show',
  ) => call('POST', `${show}/comments/${id}`, uid, { comment: { type: 'comment', content, mentions } });
  const seen = () =>
    documents
      .list('liveStreams/show/comments', { where: [['visibility', '==', 'all']] })
      .map(({ id }) => id)
      .sort()
      .join(' ');
  return { hub, documents, call, say, seen };
};

test('a comment is stored once with its mentions, and sent to the viewers of a live show', async () => {
  const { hub, documents, call, say } = openShow();
  const tokens = await call('POST', 'live-streams/show:generateTokens', null, {
    deviceId: 'phone',
    publish: false,
  });
  const viewer = openClient(hub).connection;
  const heard: unknown[] = [];
  viewer.onMessage(({ text }) => heard.push(JSON.parse(text)));
  await viewer.join(tokens.rtmComments.channel, tokens.rtmComments.token);

  const mentions = [
    { userId: 'bob', offset: 0, length: 4 },
    { userId: 'nobody', offset: 6, length: 1 },
  ];
  expect(await say('ann', 'c1', '@bob hi', mentions)).toBe('done');
  expect(await say('ann', 'c1', 'sent again by a shaky line')).toBe('done');
  const comment = {
    type: 'comment',
    content: '@bob hi',
    userId: 'ann',
    profile: { id: 'ann', firstName: 'Ann' },
    visibility: 'all',
    mentions: [{ userId: 'bob', offset: 0, length: 4, profile: { firstName: 'Bob', lastNameInitial: 'R' } }],
  };
  expect(documents.get('liveStreams/show/comments/c1')).toMatchObject(comment);
  expect(heard).toMatchObject([{ ...comment, docId: 'c1', createdAt: { seconds: expect.any(Number) } }]);

  expect(await say(null, 'c2', 'who am I')).toBe('UNAUTHENTICATED');
  expect(await say('ann', 'c3', '  ')).toBe('INVALID_ARGUMENT');
  expect(await say('ann', 'c3', 'hi', Array(200).fill(mentions[0]))).toBe('INVALID_ARGUMENT');
  expect(await say('ann', 'c4', 'hello?', [], 'live-streams/none')).toBe('NOT_FOUND');
  expect(await say('ann', 'c5', 'see you then', [], 'upcoming-shows/next')).toBe('done');
  expect(documents.has('upcomingShows/next/comments/c5')).toBe(true);
  expect(heard).toHaveLength(1);
  await expect(viewer.send(tokens.rtmComments.channel, '{}')).rejects.toThrow('permissions');
});

test('only the host can hide a comment or mute a viewer, whose tips stay visible', async () => {
  const { hub, call, say, seen } = openShow();
  await say('ann', 'a1', 'one');
  await say('ann', 'a2', 'two');
  await say('bob', 'b1', 'three');
  addShowComment(hub, 'liveStreams/show', { type: 'tip', userId: 'ann' }, 'tip');
  expect(await call('DELETE', 'live-streams/show/comments/a1', 'bob')).toBe('PERMISSION_DENIED');
  await call('DELETE', 'live-streams/show/comments/a1', 'host');
  expect(seen()).toBe('a2 b1 tip');

  const silence = (by: string) => call('POST', 'live-streams/show/blocked/ann', by, { reason: 'spam' });
  expect(await silence('bob')).toBe('PERMISSION_DENIED');
  await silence('host');
  expect(seen()).toBe('b1 tip');
  await call('DELETE', 'live-streams/show/blocked/ann', 'host');
  expect(seen()).toBe('a2 b1 tip');

  const muting = (uid: string) =>
    openSignedIn(hub, uid).then((client) =>
      client.firestore().doc('liveStreams/show/blocked/ann').set({ reason: 'seller_block' }),
    );
  await expect(muting('bob')).rejects.toThrow('permissions');
  hideMutedComments(hub);
  await muting('host');
  await say('ann', 'a3', 'four');
  expect(seen()).toBe('b1 tip');
});

test('a user blocked by a seller can neither enter shows nor buy, and their comments disappear from all shows', async () => {
  const { documents, call, say, seen } = openShow();
  await say('ann', 'a1', 'one');
  await say('ann', 'a2', 'see you', [], 'upcoming-shows/next');
  const block = (by: string, whom: string) => call('POST', `stores/host/blocked-users/${whom}`, by);
  expect([await block('bob', 'ann'), await block('host', 'host'), await block('host', 'nobody')]).toEqual([
    'PERMISSION_DENIED',
    'INVALID_ARGUMENT',
    'NOT_FOUND',
  ]);
  expect(await block('host', 'ann')).toBe('done');
  await say('ann', 'a3', 'three');
  expect(seen()).toBe('');
  expect(documents.get('upcomingShows/next/comments/a2')).toMatchObject({ visibility: 'blockedBySeller' });

  documents.set('stores/host/publicListings/mug', { price: 20, quantity: 5 });
  const enter = (show: string, uid: string) =>
    call('POST', `${show}:generateTokens`, uid, { deviceId: 'phone', publish: false });
  const buy = (uid: string) =>
    call('POST', '../v2/orders', uid, {
      sellerId: 'host',
      listingId: 'mug',
      quantity: 1,
      buyerName: uid,
      userAgent: 'test',
      requestTrackingID: uid,
      paymentType: 'credit',
    });
  for (const attempt of [enter('live-streams/show', 'ann'), enter('upcoming-shows/next', 'ann'), buy('ann')])
    expect(await attempt).toBe('PERMISSION_DENIED');
  const tell = (path: string, body: object) => call('POST', `live-streams/show${path}`, 'ann', body);
  expect(await tell(':startWatching', { deviceId: 'phone' })).toBe('PERMISSION_DENIED');
  expect(await tell('/comments/ann_shared', { comment: { type: 'share' } })).toBe('PERMISSION_DENIED');
  expect(seen()).toBe('');
  expect(await enter('live-streams/show', 'bob')).toMatchObject({ rtc: {} });
  expect(await buy('bob')).not.toBe('PERMISSION_DENIED');
});

test('a seller finds a blocked user in their own block list, and unblocking there also ends mutes', async () => {
  const { documents, call, say, seen } = openShow();
  await say('ann', 'a1', 'one');
  await say('ann', 'a2', 'see you', [], 'upcoming-shows/next');
  await call('POST', 'live-streams/show/blocked/ann', 'host', { reason: 'spam' });
  await call('POST', 'stores/host/blocked-users/ann', 'host');
  expect(documents.get('profiles/host/blocked/ann')).toMatchObject({
    profile: { id: 'ann', firstName: 'Ann' },
  });

  expect(await call('DELETE', 'users/host/blocked-users/ann', 'host')).toBe('done');
  expect(documents.has('profiles/host/blocked/ann')).toBe(false);
  expect(
    await call('POST', 'live-streams/show:generateTokens', 'ann', { deviceId: 'phone', publish: false }),
  ).toMatchObject({ rtc: {} });
  expect(documents.get('upcomingShows/next/comments/a2')).toMatchObject({ visibility: 'all' });
  await say('ann', 'a3', 'back again');
  expect(seen()).toBe('a1 a3');
});

test('a show announces once that a viewer has joined, and when a viewer follows the host', async () => {
  const { documents, call } = openShow();
  for (const uid of ['ann', 'ann', 'bob', 'host'])
    await call('POST', 'live-streams/show:startWatching', uid, { deviceId: 'phone' });
  const source = { type: 'LIVE_STREAM', liveStreamId: 'show' };
  await call('POST', 'users/host/followers', 'ann', { source });
  const news = documents
    .list('liveStreams/show/comments')
    .map(({ data }) => `${data.userId} ${data.content}`);
  expect(news.sort()).toEqual(['ann followed', 'ann joined for the first time', 'bob joined']);
});

test('only the host of the show can control its random picker', async () => {
  const { hub } = openShow();
  const channel = 'liveShow-show-randomSelectorModalStateRTM';
  const move = async (uid: string) => {
    const { connection } = await openSignedIn(hub, uid);
    await connection.join(channel);
    await connection.send(channel, '{}');
  };
  await expect(move('ann')).rejects.toThrow('permissions');
  await move('host');
});

test('a signed-out visitor can announce that they shared the show, but cannot comment', async () => {
  const { documents, call, say } = openShow();
  const share = (uid: string | null, id: string) =>
    call('POST', `live-streams/show/comments/${id}`, uid, { comment: { type: 'share' } });
  expect([await share('ann', 'ann_shared'), await share(null, 'public0.5_shared')]).toEqual(['done', 'done']);
  expect(await say(null, 'c1', 'hello')).toBe('UNAUTHENTICATED');
  expect(documents.list('liveStreams/show/comments').map(({ data }) => [data.type, data.profile])).toEqual([
    ['share', { id: 'ann', firstName: 'Ann', lastName: 'Lee' }],
    ['share', { firstName: 'A visitor' }],
  ]);
});

test('a user can wave only their own followers to the show', async () => {
  const { documents, call } = openShow();
  documents.set('profiles/bob/followings/ann', {});
  const wave = (followerIds: string[]) =>
    call('POST', 'live-streams/show:waveFollowers', 'ann', { followerIds });
  expect(await wave(['host'])).toBe('INVALID_ARGUMENT');
  expect(await wave(['bob', 'host', 'bob'])).toBe('done');
  expect(documents.list('liveStreams/show/comments').map(({ data }) => data)).toMatchObject([
    { type: 'wave', wavingUser: { userId: 'ann', firstName: 'Ann' }, wavedToUserIds: ['bob'] },
  ]);
});
