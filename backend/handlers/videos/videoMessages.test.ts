import { allHandlers } from '@backend/handlers/allHandlers';
import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';

const hub = createHub();
const { documents, accounts } = hub;
const answer = createRouter(allHandlers, hub, { send: () => {} });
const call = async (uid: string | undefined, method: string, path: string) => {
  if (uid) accounts.put({ uid });
  const token = uid && accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) }).idToken;
  const headers: HeadersInit = token ? { authorization: `Bearer ${token}` } : {};
  const response = await answer(new Request(`http://localhost/v1/${path}`, { method, headers }));
  return response.ok ? 'done' : (await response.json()).error.status;
};

test('a user can upvote a review once, and only its author can remove it', async () => {
  documents.set('messages/vase', { purpose: 'review', available: true, userIdFrom: 'ann' });
  documents.set('messages/thanks', { purpose: 'thankYou', available: true, userIdFrom: 'ann' });
  const steps: [who: string | undefined, method: string, path: string, answer: string][] = [
    [undefined, 'POST', 'messages/vase/upvotes', 'UNAUTHENTICATED'],
    ['bo', 'POST', 'messages/none/upvotes', 'NOT_FOUND'],
    ['bo', 'POST', 'messages/thanks/upvotes', 'FAILED_PRECONDITION'],
    ['bo', 'DELETE', 'messages/vase/upvotes', 'NOT_FOUND'],
    ['bo', 'POST', 'messages/vase/upvotes', 'done'],
    ['bo', 'POST', 'messages/vase/upvotes', 'ALREADY_EXISTS'],
    ['cy', 'POST', 'messages/vase/upvotes', 'done'],
    ['bo', 'POST', 'users/bo/messages/vase:set-unavailable', 'PERMISSION_DENIED'],
    ['bo', 'POST', 'users/ann/messages/vase:set-unavailable', 'PERMISSION_DENIED'],
    ['ann', 'POST', 'users/ann/messages/vase:set-unavailable', 'done'],
    ['cy', 'DELETE', 'messages/vase/upvotes', 'NOT_FOUND'],
  ];
  for (const [who, method, path, expected] of steps)
    expect([who, path, await call(who, method, path)]).toEqual([who, path, expected]);
  expect(documents.get('messages/vase')).toMatchObject({ upvoteCount: 2, available: false });
});
