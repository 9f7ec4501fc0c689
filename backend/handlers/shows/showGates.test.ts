import { auctionHandlers } from '@backend/handlers/auctions/auctions';
import { commentHandlers } from '@backend/handlers/comments/comments';
import { commentUpvoteHandlers } from '@backend/handlers/comments/commentUpvotes';
import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';
import { openWallet } from '@backend/wallets/personalMessage';
import { LiveStreamAuctionStatus } from '@/domain/enums/shows';
import { OWNERSHIP_PROOF_LIFETIME, ownershipMessage } from '@/domain/show/ownershipMessage';
import { liveStreamHandlers } from './liveStreams';
import { showGateHandlers } from './showGates';

const hub = createHub();
const { documents, accounts } = hub;
const answer = createRouter(
  {
    ...liveStreamHandlers,
    ...showGateHandlers,
    ...commentHandlers,
    ...commentUpvoteHandlers,
    ...auctionHandlers,
  },
  hub,
  { send: () => {} },
);

const ask = async (uid: string, path: string, body?: object) => {
  accounts.put({ uid });
  const { idToken } = accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) });
  const response = await answer(
    new Request(`http://localhost/v1/live-streams/${path}`, {
      method: body ? 'POST' : 'GET',
      headers: { authorization: `Bearer ${idToken}` },
      body: body && JSON.stringify(body),
    }),
  );
  const text = await response.text();
  return text ? JSON.parse(text) : response.status;
};
const mayWatch = async (uid: string, show: string) =>
  !(await ask(uid, `${show}:generateTokens`, { deviceId: 'phone', publish: false })).error;

beforeAll(() => {
  documents.set('liveStreams/robots', { primary: { userId: 'host' }, isNftGated: true });
  documents.set('liveStreams/tea', { primary: { userId: 'host' }, isPatreonGated: true });
  documents.set('readonlyProfiles/host', { nftContracts: ['0xrobots'], patreonIdentifier: 'tea-house' });
  documents.set('patrons/tea-house-ivy', { personId: 'ivy', creator: 'tea-house' });
});

const wallet = openWallet(7n);
const prove = (uid: string, lifetime = OWNERSHIP_PROOF_LIFETIME) => {
  const { address } = wallet;
  const expiredAt = new Date(Date.now() + lifetime).toISOString();
  return { address, expiredAt, signature: wallet.signMessage(ownershipMessage(uid, { address, expiredAt })) };
};
const listTokens = (uid: string, proof: Record<string, string>) =>
  ask(uid, `robots:getEligibleNfts?${new URLSearchParams(proof)}`);
const join = (uid: string, proof: object, tokenId: string) =>
  ask(uid, 'robots:join', { nft: { tokenId, ...proof } });

test('the owner of a token that the host accepts can enter the show until disconnecting the wallet', async () => {
  documents.set(`nftFakers/${wallet.address}`, {
    tokens: [
      { contract: '0xrobots', tokenId: '1', imageUri: 'robot' },
      { contract: '0xstamps', tokenId: '2', imageUri: 'stamp' },
    ],
  });
  const proof = prove('ann');
  expect(await listTokens('ann', proof)).toEqual({ nfts: [{ tokenId: '1', detail: { imageUri: 'robot' } }] });
  expect((await join('ann', proof, '2')).error.status).toBe('PERMISSION_DENIED');
  expect(await mayWatch('ann', 'robots')).toBe(false);

  expect(await join('ann', proof, '1')).toBe(204);
  expect(await mayWatch('ann', 'robots')).toBe(true);
  expect(await mayWatch('bob', 'robots')).toBe(false);
  expect(await ask('ann', 'robots:getAvatar')).toEqual({ nftImageUri: 'robot' });

  await ask('ann', 'robots:disconnectWallet', {});
  expect(await mayWatch('ann', 'robots')).toBe(false);
});

test.each([
  ['made for another user', () => prove('ann')],
  ['that has expired', () => prove('bob', -1)],
  ['that would stay valid for years', () => prove('bob', 1e11)],
  ['with another wallet’s address', () => ({ ...prove('bob'), address: openWallet(8n).address })],
])('a proof of ownership %s gives no access to the show', async (_, proof) => {
  expect((await listTokens('bob', proof())).error.status).toBe('PERMISSION_DENIED');
  expect((await join('bob', proof(), '1')).error.status).toBe('PERMISSION_DENIED');
  expect(await mayWatch('bob', 'robots')).toBe(false);
});

test('a sign-in code admits a patron once, and other users are told whom to support', async () => {
  const codeOf = (id: string) =>
    accounts.providerProofs.issue('patreon', { id, email: '', displayName: '' }, 'app://back');
  const joinWith = (oauthCode: string, redirectUri = 'app://back') =>
    ask('ann', 'tea:join', { patreon: { oauthCode, redirectUri } });

  expect((await joinWith(codeOf('cole'))).error.details).toMatchObject([
    { reason: 'patreon_subscriber_not_exist', metadata: { patreonIdentifier: 'tea-house' } },
  ]);
  expect((await joinWith(codeOf('ivy'), 'app://elsewhere')).error.details).toEqual([]);
  expect(await mayWatch('ann', 'tea')).toBe(false);
  const code = codeOf('ivy');
  expect(await joinWith(code)).toBe(204);
  expect(await mayWatch('ann', 'tea')).toBe(true);
  expect((await joinWith(code)).error.status).toBe('PERMISSION_DENIED');
});

test.each([
  ['isNftGated', 'nft_permission_denied'],
  ['isPatreonGated', 'patreon_permission_denied'],
])(
  'in a show with %s only admitted users and streamers can watch, comment, upvote and bid',
  async (gate, reason) => {
    const show = `liveStreams/${gate}`;
    documents.set(show, { primary: { userId: 'host' }, secondary: { userId: 'guest' }, [gate]: true });
    documents.set(`${show}/admissions/ann`, {});
    documents.set(`${show}/auctions/vase`, { status: LiveStreamAuctionStatus.Ongoing, startingPrice: 1 });
    const comment = (uid: string) =>
      ask(uid, `${gate}/comments/of-${uid}`, { comment: { type: 'comment', content: 'Hi', mentions: [] } });
    const takePart = async (uid: string, bidPrice: number) => [
      await ask(uid, `${gate}:startWatching`, { deviceId: 'phone' }),
      await comment(uid),
      await ask(uid, `${gate}/comments/of-host:upvote`, {}),
      await ask(uid, `${gate}/auctions/vase:bid`, { bidPrice }),
    ];

    expect(await comment('host')).toBe(204);
    expect(await takePart('bob', 5)).toMatchObject(Array(4).fill({ error: { details: [{ reason }] } }));
    expect(await takePart('ann', 5)).toEqual([204, 204, 204, 204]);
    expect(await takePart('guest', 6)).toEqual([204, 204, 204, 204]);
  },
);
