import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';
import { linkHandlers } from './links';
import { sharedPage } from './sharedPage';

test('a link returns the profile of its sender, and records each visitor once', async () => {
  const hub = createHub();
  const { documents, accounts } = hub;
  documents.set('profiles/ada', { firstName: 'Ada' });
  documents.set('links/L1', { type: 'SHARE', method: 'SMS', userId: 'ada' });
  accounts.put({ uid: 'bo' });
  const { idToken } = accounts.signIn({ way: 'customToken', token: accounts.customToken('bo') });
  const answer = createRouter(linkHandlers, hub, { send: () => {} });
  const call = (path: string, method = 'GET', token?: string) =>
    answer(
      new Request(`http://localhost/v1/links/${path}`, {
        method,
        headers: token ? { authorization: `Bearer ${token}` } : {},
        body: method === 'PUT' ? JSON.stringify({ userAgent: 'test' }) : undefined,
      }),
    );

  expect(await (await call('L1')).json()).toMatchObject({ profile: { id: 'ada', firstName: 'Ada' } });
  expect((await call('L2')).status).toBe(404);
  expect((await call('L1:execute-action', 'PUT')).status).toBe(401);
  expect((await call('L2:execute-action', 'PUT', idToken)).status).toBe(404);
  for (let visit = 0; visit < 2; visit++)
    expect((await call('L1:execute-action', 'PUT', idToken)).status).toBe(204);
  expect(documents.list('links/L1/visitors')).toMatchObject([{ id: 'bo', data: { userAgent: 'test' } }]);
});

test('sharing returns a URL of the shared page that identifies the sender', async () => {
  const hub = createHub();
  const { documents, accounts } = hub;
  documents.set('profiles/ada', { firstName: 'Ada' });
  documents.set('liveStreams/L1', {});
  documents.set('messages/M1', {});
  accounts.put({ uid: 'ada' });
  const { idToken } = accounts.signIn({ way: 'customToken', token: accounts.customToken('ada') });
  const answer = createRouter(linkHandlers, hub, { send: () => {} });
  const create = async (path: string, body: object, authorization = `Bearer ${idToken}`) => {
    const headers = { origin: 'http://localhost:8081', ...(authorization && { authorization }) };
    const request = { method: 'POST', headers, body: JSON.stringify(body) };
    const response = await answer(new Request(`http://localhost:4800/v1/${path}`, request));
    return response.ok ? response.json() : response.status;
  };
  const linkTo = (shareTarget: object) => ({
    type: 'SHARE',
    method: 'SMS',
    actions: {},
    linkParams: { utm_source: 'a b' },
    shareTarget,
  });

  const listing = { type: 'LISTING_LIVE_STREAM', liveStreamId: 'L1', listingId: 'mug' };
  const { id, shortLink } = await create('links', linkTo(listing));
  expect(shortLink).toBe(`http://localhost:8081/live_show_L1?utm_source=a+b&present=listing_mug&c=${id}`);
  expect(documents.get(`links/${id}`)).toMatchObject({ method: 'SMS', userId: 'ada', shareTarget: listing });
  const review = await create('messages/M1/links', {});
  expect(review.shortLink).toBe(`http://localhost:8081/review/M1?c=${review.id}`);
  expect(await create('links', linkTo({ type: 'LIVE_STREAM', liveStreamId: 'gone' }))).toBe(404);
  expect(await create('links', linkTo(listing), '')).toBe(401);
});

test('a store’s link uses its URL code if it has one, and a clip’s link contains the ids of store and clip', () => {
  const { documents } = createHub();
  const store = { type: 'STORE', storeId: 'moss', profileId: 'moss' } as const;
  expect(sharedPage(documents, store).path).toBe('u_moss');
  documents.set('profiles/moss', { urlCode: 'mossandclay' });
  expect(sharedPage(documents, store).path).toBe('mossandclay');
  const clip = { type: 'KES_CLIP', kesClipId: 'moss_a_b', storeId: 'moss' } as const;
  expect(sharedPage(documents, clip)).toEqual({ path: 'kesclip_v1/moss/a_b', document: 'clips/a_b' });
});
