import { allHandlers } from '@backend/handlers/allHandlers';
import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';

test.each([
  ['the host can send one about their show', 'ines', 'ines', 'kiln', 200],
  ['a signed-out visitor cannot send one', null, 'ines', 'kiln', 401],
  ['a viewer cannot send one in the host’s name', 'ann', 'ines', 'kiln', 403],
  ['a seller cannot send one about another host’s show', 'ann', 'ann', 'kiln', 403],
  ['the host cannot send one for another store', 'ines', 'ann', 'kiln', 403],
  ['the host cannot send one without a show', 'ines', 'ines', '', 404],
])('help requests: %s', async (_who, uid, sellerId, liveStreamId, status) => {
  const hub = createHub();
  const { documents, accounts } = hub;
  documents.set('liveStreams/kiln', { primary: { userId: 'ines' } });
  if (uid) accounts.put({ uid });
  const token = uid && accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) }).idToken;
  const response = await createRouter(allHandlers, hub, { send: () => {} })(
    new Request(`http://localhost/v1/stores/${sellerId}:sendFeedback`, {
      method: 'POST',
      headers: token ? { authorization: `Bearer ${token}` } : {},
      body: JSON.stringify({ liveStreamId, message: '' }),
    }),
  );
  expect(response.status).toBe(status);
  expect(documents.list('helpRequests')).toMatchObject(
    status === 200 ? [{ data: { sellerId, liveStreamId } }] : [],
  );
});
