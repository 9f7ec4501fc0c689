import { allHandlers } from '@backend/handlers/allHandlers';
import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';
import { sampleAddress } from '@/domain/address/sampleAddress';
import { Timestamp } from '@/wire/values';

test('the seller’s metrics count every sale and every finished show exactly once', async () => {
  const hub = createHub();
  const { documents, accounts } = hub;
  const answer = createRouter(allHandlers, hub, { send: () => {} });
  const post = async (path: string, uid: string, body?: object) => {
    const { idToken } = accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) });
    const headers = { authorization: `Bearer ${idToken}` };
    const request = new Request(`http://localhost${path}`, {
      method: 'POST',
      headers,
      body: JSON.stringify(body),
    });
    return (await answer(request)).ok;
  };
  for (const uid of ['ines', 'bo']) {
    accounts.put({ uid });
    documents.set(`profiles/${uid}`, { firstName: uid });
  }
  documents.set('payments/bo/creditCards/visa', { stripePaymentMethodId: 'pm_bo' });
  documents.set('privateProfiles/bo', { defaultAddress: { ...sampleAddress } });
  documents.set('stores/ines', { name: 'Clay' });
  const show = { primary: { userId: 'ines', status: { finished: false } }, shippingMode: ['shipping'] };
  documents.set('liveStreams/kiln', { ...show, startedAt: Timestamp.fromMillis(Date.now() - 90 * 60_000) });
  documents.set('liveStreams/never-started', show);
  documents.set('liveStreams/kiln/listings/mug', { name: 'Mug', price: 20, quantity: 5, sellerId: 'ines' });

  const order = (uid: string, requestTrackingID: string, more: object) =>
    post('/v2/orders', uid, {
      listingId: 'mug',
      liveStreamId: 'kiln',
      sellerId: 'ines',
      shippingAddress: sampleAddress,
      source: { type: 'LIVE_STREAM', liveStreamId: 'kiln' },
      buyerName: uid,
      userAgent: 'phone',
      paymentType: 'credit',
      stripePaymentMethodId: 'pm_bo',
      requestTrackingID,
      ...more,
    });
  expect(await order('bo', 'first', { quantity: 3 })).toBe(true);
  // A repeated request, a refused order and the seller's own gift don't count as sales.
  expect(await order('bo', 'first', { quantity: 3 })).toBe(true);
  expect(await order('bo', 'too many', { quantity: 3 })).toBe(false);
  expect(await order('ines', 'gift', { quantity: 1, recipientId: 'bo' })).toBe(true);
  for (const id of ['kiln', 'kiln', 'never-started']) await post(`/v1/live-streams/${id}:finish`, 'ines');

  const metrics = await answer(new Request('http://localhost/v1/stores/ines/metrics'));
  expect(await metrics.json()).toMatchObject({ productsSold: '3', hoursViewed: '1.5' });
});
