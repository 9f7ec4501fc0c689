import { allHandlers } from '@backend/handlers/allHandlers';
import { createHub } from '@backend/hub/hub';
import { seedMarket } from '@backend/seed';
import { allOperations, type OperationName } from '@/api/allOperations';
import { createRouter } from './router';

const SELLER = 'mossandclay';
const ids: Record<string, string> = { liveStreamId: 'kiln-opening', listingId: 'moon-vase' };

/** Sends requests as a seller with a live show, so that few are refused before their body is read. */
const openMarket = () => {
  const hub = createHub();
  seedMarket(hub, { mediaUrl: 'http://market.test/media', now: Date.now() });
  const answer = createRouter(allHandlers, hub, { send: () => {} });
  const { idToken } = hub.accounts.signIn({ way: 'customToken', token: hub.accounts.customToken(SELLER) });
  return async (name: OperationName, body: unknown) => {
    const { method, path } = allOperations[name];
    const address = `http://localhost${path.replace(/\{(\w+)\}/g, (_, id) => ids[id] ?? SELLER)}`;
    const headers = { authorization: `Bearer ${idToken}` };
    const text = typeof body === 'string' ? body : JSON.stringify(body);
    const response = await answer(new Request(address, { method, headers, body: text }));
    const { error } = response.ok ? { error: undefined } : await response.json();
    return { status: response.status, field: error?.details[0]?.fieldViolations?.[0].field };
  };
};

test('no operation responds with a server error to an empty or mistyped body', async () => {
  const ask = openMarket();
  const fields = `name title content message username firstName email code token address deviceId listingId
    listingIds categoryIds followerIds orderId updateMask variants quantity type`.split(/\s+/);
  const mistyped = Object.fromEntries(fields.map((field) => [field, { toString: 7 }]));
  const withBody = (Object.keys(allHandlers) as OperationName[]).filter((name) =>
    Object.values(allOperations[name].parameters).some((parameter) => parameter.in === 'body'),
  );
  expect(withBody).toContain('liveStreamAuctionApiControllerBid');
  const failed: string[] = [];
  for (const name of withBody)
    for (const body of [{}, mistyped]) if ((await ask(name, body)).status >= 500) failed.push(name);
  expect(failed).toEqual([]);
});

describe('an invalid request body is refused with the name of the field', () => {
  const ask = openMarket();
  const updateUser = 'userApiControllerUpdateUserV2';
  const createListing = 'storeListingApiControllerCreateStoreListing';
  const addListings = 'storePublicListingApiControllerBatchAddStorePublicListing';
  const bid = 'liveStreamAuctionApiControllerBid';

  test.each<[string, OperationName, unknown, string]>([
    ['a mask with an unknown field', updateUser, { updateMask: ['bio', 'userType'] }, 'updateMask.1'],
    [
      'an object instead of a name',
      updateUser,
      { updateMask: ['firstName'], firstName: { a: 1 } },
      'firstName',
    ],
    [
      'a string instead of a boolean',
      updateUser,
      { updateMask: [], hideBadgeInProfile: 'yes' },
      'hideBadgeInProfile',
    ],
    ['an array instead of an object', updateUser, [], 'updateUserParamsV2'],
    ['a missing number', bid, {}, 'bidPrice'],
    ['an infinite number', bid, '{"bidPrice":1e999}', 'bidPrice'],
    ['null where the type does not allow it', createListing, { name: null }, 'name'],
    [
      'a string instead of a number in a nested field',
      createListing,
      { variants: [{ id: 'a', price: '5' }] },
      'variants.0.price',
    ],
    ['an invalid value in a record', createListing, { skuAttributes: { size: {} } }, 'skuAttributes.size'],
    ['a negative shipping fee', createListing, { name: 'Mug', shippingFee: -500 }, 'shippingFee'],
    ['an id that contains a path', addListings, { listingIds: ['a', 'b/ratings/c'] }, 'listingIds.1'],
  ])('%s', async (_name, operation, body, field) => {
    expect(await ask(operation, body)).toEqual({ status: 400, field });
  });

  test('but null is accepted where the type allows it, and unknown fields are ignored', async () => {
    expect(await ask(updateUser, { updateMask: ['bio'], bio: null, mood: {} })).toEqual({ status: 204 });
  });
});
