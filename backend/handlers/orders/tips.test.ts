import { allHandlers } from '@backend/handlers/allHandlers';
import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';
import { newTipJar } from '@/domain/tips/TipJar';

const openJar = async () => {
  const hub = createHub();
  const { documents, accounts } = hub;
  documents.set('liveStreams/show', { primary: { userId: 'host' } });
  for (const uid of ['host', 'ann', 'bob']) {
    accounts.put({ uid });
    documents.set(`payments/${uid}/creditCards/visa`, { stripePaymentMethodId: `pm_${uid}` });
  }
  const answer = createRouter(allHandlers, hub, { send: () => {} });
  const call = async (uid: string, path: string, body: object) => {
    const { idToken } = accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) });
    const headers = { authorization: `Bearer ${idToken}` };
    const response = await answer(
      new Request(`http://localhost/v1/${path}`, { method: 'POST', headers, body: JSON.stringify(body) }),
    );
    return response.ok ? 'OK' : (await response.json()).error.status;
  };
  const create = (uid: string) => call(uid, 'live-streams/show/tips', newTipJar(''));
  await create('host');
  const tip = (uid: string, more: object = {}) =>
    call(uid, 'tipping-orders', {
      tipId: documents.list('liveStreams/show/tips')[0]?.id,
      source: { type: 'liveStream', liveStreamId: 'show' },
      paymentType: 'credit',
      paymentMethodId: `pm_${uid}`,
      tipperId: 'bob',
      recipientId: 'bob',
      total: 100,
      ...more,
    });
  return { documents, create, tip };
};

test('only the host can add a tip jar, one per show, and tips go from the signed-in user to the host', async () => {
  const { documents, create, tip } = await openJar();
  expect([await create('ann'), await create('host'), await tip('ann')]).toEqual([
    'PERMISSION_DENIED',
    'ALREADY_EXISTS',
    'OK',
  ]);
  expect(documents.list('tippingOrders')).toMatchObject([
    {
      data: { tipperId: 'ann', recipientId: 'host', priceComponents: { total: 100, tipperPaidAmount: 100 } },
    },
  ]);
  expect(documents.get('readonlyProfiles/host')).toEqual({ withdrawableBalance: 100 });
  expect(documents.list('liveStreams/show/comments')).toMatchObject([
    { data: { type: 'tip', userId: 'ann', info: { tipAmount: 100 } } },
  ]);

  documents.set('stores/host/blocked/ann', {});
  documents.update('liveStreams/show', { 'primary.status.finished': true });
  expect([await tip('ann'), await tip('bob')]).toEqual(['PERMISSION_DENIED', 'FAILED_PRECONDITION']);
});

test.each([
  ['of 0', 'ann', { total: 0 }, 'INVALID_ARGUMENT'],
  ['with cents', 'ann', { total: 2.5 }, 'INVALID_ARGUMENT'],
  ['above the limit', 'ann', { total: 101 }, 'INVALID_ARGUMENT'],
  ['to an unknown tip jar', 'ann', { tipId: 'none' }, 'NOT_FOUND'],
  ['with another user’s card', 'ann', { paymentMethodId: 'pm_bob' }, 'FAILED_PRECONDITION'],
  ['with an unauthorised Apple Pay payment', 'ann', { paymentType: 'applepay' }, 'FAILED_PRECONDITION'],
  ['by the host', 'host', {}, 'PERMISSION_DENIED'],
])('a tip %s is refused', async (_case, uid, request, refusal) => {
  const { documents, tip } = await openJar();
  expect([await tip(uid, request), documents.list('tippingOrders')]).toEqual([refusal, []]);
});
