import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';
import { createOutsidePages } from '@backend/signIn/outsidePages';
import { shopifyHandlers } from './shopify';

const openMarket = () => {
  const hub = createHub();
  const { accounts, documents } = hub;
  documents.set('stores/mia', { name: '<b>Mia</b>' });
  for (const uid of ['mia', 'noah']) accounts.put({ uid });
  const answer = createRouter(shopifyHandlers, hub, { send: () => {} });
  const answerPage = createOutsidePages(hub);
  const call = async (uid: string, path: string, body?: object) => {
    const { idToken } = accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) });
    const headers = { authorization: `Bearer ${idToken}`, 'content-type': 'application/json' };
    const init = { headers, ...(body && { method: 'POST', body: JSON.stringify(body) }) };
    const reply = await (await answer(new Request(`http://localhost/v1/stores/mia/${path}`, init))).json();
    return reply.error?.status ?? reply;
  };
  return {
    connect: (shopName: string, uid = 'mia') => call(uid, 'shopify:generate-uuid', { shopName }),
    linked: (uid = 'mia') => call(uid, 'shopify/stores'),
    visit: async (url: string, body?: string) =>
      (
        await answerPage(new Request(url, { method: body === undefined ? 'GET' : 'POST', body }), 'shopify')
      ).text(),
  };
};

test.each(['.myshopify.com', 'a b.myshopify.com', 'evil.test/x.myshopify.com', 'hugs.evil.test.com', 'hugs'])(
  '"%s" is refused as the name of a Shopify shop',
  async (name) => expect(await openMarket().connect(name)).toBe('INVALID_ARGUMENT'),
);

test('only the store’s owner can link a Shopify shop, and the consent page accepts only one response', async () => {
  const { connect, linked, visit } = openMarket();
  expect([await connect('hugs.myshopify.com', 'noah'), await linked('noah')]).toEqual([
    'PERMISSION_DENIED',
    'PERMISSION_DENIED',
  ]);

  const { authUrl: declined } = await connect('hugs.myshopify.com');
  expect(await visit(declined)).toContain('&lt;b&gt;Mia');
  await visit(declined, '');
  await visit(declined, 'chosen=allow');
  expect(await linked()).toEqual({ stores: [] });

  await visit((await connect('Hugs-4U.myshopify.com')).authUrl, 'chosen=allow');
  expect(await linked()).toMatchObject({ stores: [{ shopName: 'hugs-4u.myshopify.com' }] });
});
