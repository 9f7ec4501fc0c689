import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';
import { sellerAccountHandlers } from './sellerAccounts';
import { sellerApplicationHandlers } from './sellerApplications';

const openMarket = () => {
  const hub = createHub();
  const { documents, accounts } = hub;
  documents.set('profiles/ines', { username: 'Moss.Clay', userType: 'seller' });
  documents.set('profiles/ivy', { username: 'ivy', urlCode: 'ivyandfern' });
  documents.set('showEvents/fair', { urlCode: 'SpringFair' });
  for (const uid of ['ivy', 'nora', 'bo', 'ines']) accounts.put({ uid });
  const answer = createRouter({ ...sellerAccountHandlers, ...sellerApplicationHandlers }, hub, {
    send: () => {},
  });
  const call = async (uid: string, path: string, body?: object) => {
    const { idToken } = accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) });
    const response = await answer(
      new Request(`http://localhost/${path}`, {
        method: body ? 'POST' : 'GET',
        headers: { authorization: `Bearer ${idToken}`, 'content-type': 'application/json' },
        body: body && JSON.stringify(body),
      }),
    );
    const text = await response.text();
    return text ? JSON.parse(text) : response.status;
  };
  return {
    apply: (uid: string, sellerCode: string) =>
      call(uid, 'v3/app-seller-applications', { ...application, sellerCode }),
    isFree: async (uid: string, code: string) =>
      (await call(uid, `v1/app-seller-applications:validateSellerCode?sellerCode=${code}`, {})).unique,
    latest: (uid: string) => call(uid, `v1/users/${uid}:getLatestAppSellerApplication`),
  };
};
const application = {
  storeType: 'Creator',
  socialAccounts: { instagramUrl: 'https://www.instagram.com/nora' },
  sellerAddress: {
    firstName: 'Nora',
    lastName: 'Quill',
    primaryPhone: '+12025550177',
    email: 'nora@example.com',
    line1: '1 Main St',
    city: 'Chicago',
    state: 'IL',
    country: 'US',
    postalCode: '60606',
  },
};

test('a user can have one seller application, which reserves its store URL', async () => {
  const { apply, isFree, latest } = openMarket();
  expect(await latest('nora')).toEqual({ data: null });
  expect(await isFree('nora', 'nora.quill')).toBe(true);
  await apply('nora', 'nora.quill');
  const { sellerAddress } = application;
  expect(await latest('nora')).toEqual({ data: { status: 'submitted', sellerAddress } });

  expect(await apply('nora', 'another')).toMatchObject({ error: { status: 'ALREADY_EXISTS' } });
  expect(await isFree('bo', 'Nora.Quill')).toBe(false);
  expect(await isFree('bo', 'moss.clay')).toBe(false);
  expect(await apply('bo', 'moss.clay')).toMatchObject({ error: { status: 'ALREADY_EXISTS' } });
  expect(await apply('ines', 'ines.shop')).toMatchObject({ error: { status: 'ALREADY_EXISTS' } });
  expect(await latest('bo')).toEqual({ data: null });
});

test.each(['ivyandfern', 'IvyAndFern', 'springfair'])(
  'the store URL %s is already taken by a store or an event',
  async (code) => {
    const { apply, isFree } = openMarket();
    expect(await isFree('bo', code)).toBe(false);
    expect(await apply('bo', code)).toMatchObject({ error: { message: 'Sorry, this url is already taken' } });
    expect(await isFree('ivy', code)).toBe(code !== 'springfair');
  },
);
