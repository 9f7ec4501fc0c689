import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';
import { badgeHandlers } from './badges';

const openMarket = () => {
  const hub = createHub();
  const { documents, accounts } = hub;
  for (const uid of ['host', 'rival', 'ada', 'bo', 'cleo']) {
    accounts.put({ uid });
    documents.set(`profiles/${uid}`, { firstName: uid });
  }
  documents.set('stores/host', { name: 'Clay' });
  documents.set('liveStreams/kiln', { primary: { userId: 'host' } });
  documents.set('liveStreams/other', { primary: { userId: 'rival' } });
  const pot = { storeId: 'host', name: 'Pot', url: 'http://pot', limit: 'Badge_LIMIT_5' };
  documents.set('badges/pot', { ...pot, status: 'APPROVED', limitCount: 2 });
  documents.set('badges/draft', { ...pot, status: 'DRAFT' });

  const answer = createRouter(badgeHandlers, hub, { send: () => {} });
  const give = async (uid: string, userId: string, badgeId: string, source: object = {}) => {
    const { idToken } = accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) });
    const request = new Request(`http://localhost/v1/users/${userId}/badges/${badgeId}`, {
      method: 'POST',
      headers: { authorization: `Bearer ${idToken}` },
      body: JSON.stringify(source),
    });
    const response = await answer(request);
    return response.ok ? 'given' : (await response.json()).error.status;
  };
  return { documents, give };
};

test('a host can give a viewer a badge, which is announced in the show', async () => {
  const { documents, give } = openMarket();
  const kiln = { sourceType: 'liveStream', liveStreamId: 'kiln' };
  expect(await give('host', 'ada', 'pot', kiln)).toBe('given');
  const [earned] = documents.list('profiles/ada/badges');
  const badge = { name: 'Pot', store: { name: 'Clay' }, storeId: 'host', limitCount: 2 };
  expect(earned?.data).toMatchObject({ badgeId: 'pot', storeId: 'host', editionNo: 1, badge });
  const [news] = documents.list('liveStreams/kiln/comments');
  expect(news?.data).toMatchObject({ type: 'badgeEarned', userId: 'ada', userBadge: { id: earned?.id } });

  expect(await give('host', 'ada', 'pot')).toBe('ALREADY_EXISTS');
  expect(await give('host', 'bo', 'pot')).toBe('given');
  expect(await give('host', 'cleo', 'pot')).toBe('FAILED_PRECONDITION');
  expect(documents.get('badges/pot')).toMatchObject({ assignedCount: 2 });
});

test.each([
  ["another store's badge", 'rival', 'ada', 'pot', {}, 'PERMISSION_DENIED'],
  ['an unapproved badge', 'host', 'ada', 'draft', {}, 'FAILED_PRECONDITION'],
  ['a missing badge', 'host', 'ada', 'nothing', {}, 'NOT_FOUND'],
  ['an unknown user', 'host', 'nobody', 'pot', {}, 'NOT_FOUND'],
  [
    "another host's show",
    'host',
    'ada',
    'pot',
    { sourceType: 'liveStream', liveStreamId: 'other' },
    'PERMISSION_DENIED',
  ],
])('giving a badge fails for %s', async (_, uid, userId, badgeId, source, status) => {
  const { documents, give } = openMarket();
  expect(await give(uid, userId, badgeId, source)).toBe(status);
  expect(documents.list('profiles/ada/badges')).toEqual([]);
});
