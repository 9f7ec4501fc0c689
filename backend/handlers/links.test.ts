import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';
import { linkHandlers } from './links';

test('a link tells who invites, and notes once who has come', async () => {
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
