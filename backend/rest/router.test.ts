import type { Account, Market } from '@backend/market';
import type { ChatGateway } from '@backend/server/chatGateway';
import { allOperations } from '@/api/allOperations';
import { errorInfo, refuse } from './refusal';
import { createRouter, type Handlers } from './router';

const ann: Account = { uid: 'ann', claims: {} };
const market = {
  accounts: { verify: (token: string) => (token === 'token-of-ann' ? ann : null) },
} as Market;
const chat: ChatGateway = { send: () => {} };

const ask = async (handlers: Handlers, method: string, path: string, init: RequestInit = {}) => {
  const response = await createRouter(
    handlers,
    market,
    chat,
  )(new Request(`http://localhost${path}`, { method, ...init }));
  const text = await response.text();
  return { status: response.status, body: text ? JSON.parse(text) : undefined };
};

test('each URL is routed to its own operation, even if its ids contain special characters', async () => {
  for (const [name, { method, path }] of Object.entries(allOperations)) {
    const filled = path.replace(/\{\w+\}/g, encodeURIComponent('a/b:start {c}'));
    const { status, body } = await ask({}, method, filled);
    expect([status, body.error.status, body.error.message]).toEqual([
      501,
      'UNIMPLEMENTED',
      `The local backend has no ${name} yet`,
    ]);
  }
});

test('a handler receives the request’s parameters, and its result is sent as the response', async () => {
  const calls: unknown[] = [];
  const handlers: Handlers = {
    liveStreamApiControllerGetCommentUpvoters: ({ params, me, deviceId }) => {
      calls.push({ ...params, uid: me?.uid, deviceId });
      return { total: 0, upvoters: [] };
    },
    liveStreamApiControllerJoin: ({ params }) => void calls.push(params),
    discoveryApiControllerGetCategoryRowsDetailCount: ({ params }) => void calls.push(params),
  };
  const headers = { authorization: 'Bearer token-of-ann', 'x-device-id': 'phone' };
  const upvoters = await ask(handlers, 'GET', '/v1/live-streams/a%20%3Ab/comments/7/upvoters?limit=50', {
    headers,
  });
  expect(upvoters).toEqual({ status: 200, body: { total: 0, upvoters: [] } });
  const joined = await ask(handlers, 'POST', '/v1/live-streams/7:join', { body: '{"nft":{"tokenId":"1"}}' });
  expect(joined).toEqual({ status: 204, body: undefined });
  await ask(handlers, 'GET', '/v1/discovery/category-rows:detailCount?categoryRowIds=a&categoryRowIds=b');
  expect(calls).toEqual([
    { liveStreamId: 'a :b', commentId: '7', limit: 50, uid: 'ann', deviceId: 'phone' },
    { liveStreamId: '7', joinRequest: { nft: { tokenId: '1' } } },
    { categoryRowIds: ['a', 'b'] },
  ]);
});

test('a failed request returns a status, a message and details, but no internal error message', async () => {
  const complaints = jest.spyOn(console, 'error').mockImplementation();
  const handlers: Handlers = {
    liveStreamApiControllerStartWatching: () =>
      refuse('FAILED_PRECONDITION', 'Sold out', errorInfo('inventory_sold_out')),
    liveStreamApiControllerStopWatching: () => {
      throw new Error('a secret of the machine');
    },
    liveStreamApiControllerGetCommentUpvoters: () => ({ total: 0, upvoters: [] }),
  };
  const start = '/v1/live-streams/7:startWatching';
  const cases: [method: string, path: string, init: RequestInit, status: number, name: string][] = [
    ['GET', '/v1/no-such-thing', {}, 404, 'NOT_FOUND'],
    ['POST', start, { body: '{"deviceId":"phone"}' }, 400, 'FAILED_PRECONDITION'],
    ['POST', start, { body: '{"deviceId":' }, 400, 'INVALID_ARGUMENT'],
    ['POST', start, {}, 400, 'INVALID_ARGUMENT'],
    ['POST', start, { body: '{}', headers: { authorization: 'Bearer forged' } }, 401, 'UNAUTHENTICATED'],
    ['GET', '/v1/live-streams/%E0%A4%A/comments/7/upvoters?limit=1', {}, 400, 'INVALID_ARGUMENT'],
    ['GET', '/v1/live-streams/7/comments/7/upvoters?limit=many', {}, 400, 'INVALID_ARGUMENT'],
    ['POST', '/v1/live-streams/7%2Fcomments%2F1:stopWatching', {}, 400, 'INVALID_ARGUMENT'],
    ['POST', '/v1/live-streams/7:stopWatching', {}, 500, 'INTERNAL'],
  ];
  for (const [method, path, init, status, name] of cases) {
    const answer = await ask(handlers, method, path, init);
    expect([path, answer.status, answer.body.error.status]).toEqual([path, status, name]);
    expect(JSON.stringify(answer.body)).not.toContain('secret');
  }
  const soldOut = await ask(handlers, 'POST', start, { body: '{}' });
  expect(soldOut.body.error).toMatchObject({
    message: 'Sold out',
    details: [{ '@type': 'type.googleapis.com/google.rpc.ErrorInfo', reason: 'inventory_sold_out' }],
  });
  complaints.mockRestore();
});
