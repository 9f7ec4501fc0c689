import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';
import { allHandlers } from './allHandlers';

const hub = createHub();
const { documents, accounts } = hub;
const tokenOf = (uid: string) => {
  accounts.put({ uid });
  return accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) }).idToken;
};
const answer = createRouter(allHandlers, hub, { send: () => {} });
const ask = async (method: string, path: string, uid?: string, body?: object) => {
  const request = new Request(`http://localhost/${path}`, {
    method,
    headers: uid ? { authorization: `Bearer ${tokenOf(uid)}` } : {},
    body: body && JSON.stringify(body),
  });
  const response = await answer(request);
  const text = await response.text();
  return text ? JSON.parse(text) : response.status;
};

test('searches find listings by the beginnings of words, and leave out what is archived or not one’s own', async () => {
  const listings = {
    mug: { name: 'Blue Mug', description: 'Holds coffee', createdAt: 1 },
    cup: { name: 'Small cup', tags: ['coffee'], createdAt: 2, dropshipDetails: { isDropship: true } },
    old: { name: 'Old mug for coffee', status: 'archived', createdAt: 3 },
  };
  for (const [id, listing] of Object.entries(listings))
    for (const collection of [
      'stores/ann/listings',
      'stores/ann/publicListings',
      'liveStreams/kiln/listings',
    ])
      documents.set(`${collection}/${id}`, listing);
  const find = async (path: string, uid?: string) => {
    const { data, total, error } = await ask('GET', path, uid);
    return error?.status ?? [data.rows.map(({ id }: { id: string }) => id).join(), total];
  };
  const page = 'pageNo=1&pageSize=10';
  const inventory = `v1/stores/ann/listings:search?${page}`;
  expect([
    await find(`v1/live-streams/kiln/listings:search?${page}&query=COFF`),
    await find(`v1/live-streams/kiln/listings:search?${page}&query=coffee%20blu`),
    await find(`v1/live-streams/kiln/listings:search?${page}&query=offee`),
    await find(`v2/public-listings:search?${page}&sellerIds=ann&query=mug`),
    await find(`${inventory}&query=&status=active&order=desc&sortBy=createdAt`, 'ann'),
    await find(`${inventory}&isDropship=false`, 'ann'),
    await find(inventory, 'bob'),
    await find(inventory),
  ]).toEqual([
    ['cup,mug', 2],
    ['mug', 1],
    ['', 0],
    ['mug', 1],
    ['cup,mug', 2],
    ['mug', 1],
    'PERMISSION_DENIED',
    'UNAUTHENTICATED',
  ]);
});

test('only its host sets and ends the timer of a show', async () => {
  documents.set('liveStreams/kiln', { primary: { userId: 'ann' } });
  documents.set('upcomingShows/next', { userId: 'ann' });
  const timer = { name: 'Glaze', type: 'DATE_TIME', maxDate: '2030-01-01T18:00:00.000Z' };
  for (const [path, collection] of [
    ['v1/live-streams/kiln/timers', 'liveStreams/kiln/timers'],
    ['v1/upcoming-shows/next/timers', 'upcomingShows/next/timers'],
  ] as const) {
    expect((await ask('POST', path, 'bob', timer)).error.status).toBe('PERMISSION_DENIED');
    expect((await ask('POST', path, 'ann', { ...timer, maxDate: 'soon' })).error.status).toBe(
      'INVALID_ARGUMENT',
    );
    const { id } = await ask('POST', path, 'ann', timer);
    const status = () => documents.get(`${collection}/${id}`)?.status;
    expect(status()).toBe('RUNNING');
    expect((await ask('DELETE', `${path}/${id}`, 'bob')).error.status).toBe('PERMISSION_DENIED');
    expect(status()).toBe('RUNNING');
    await ask('DELETE', `${path}/${id}`, 'ann');
    expect(status()).toBe('TERMINATED');
  }
});
