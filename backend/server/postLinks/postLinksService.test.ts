import { mayReadDocument } from '@backend/accessRules';
import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { seedMarket } from '@backend/seed';
import { Configuration } from '@/api';
import { StoreApi } from '@/api/resources/StoreApi';
import { provideCloud } from '@/services/cloud';
import { createRovantaClient } from '@/services/postLinks/createRovantaClient';
import { BearerAuthMiddleware } from '@/services/rest/BearerAuthMiddleware';

const hub = createHub();
seedMarket(hub, { mediaUrl: 'http://localhost/media', now: Date.now() });
routeFetchToHub(hub);
const { auth } = provideCloud(openClient(hub));
const storeService = new StoreApi(
  new Configuration({ basePath: '', middleware: [new BearerAuthMiddleware()] }),
);

const tokenFor = async (sellerId: string) =>
  (await storeService.storeApiControllerGetQuorviaShopKesLinkToken({ sellerId })).token;
const signIn = async (uid: string) => {
  await auth.signInWithCustomToken(hub.accounts.customToken(uid));
  return createRovantaClient(await tokenFor(uid));
};

test('only a store’s owner gets its access token, which gives no access to another seller’s rules', async () => {
  const rule = await (await signIn('cuddlepost')).postLinksIdGet({ id: 'adopt-barnaby' });
  const stranger = await signIn('mossandclay');
  await expect(tokenFor('cuddlepost')).rejects.toMatchObject({ status: 'PERMISSION_DENIED' });
  expect([await stranger.postLinksGet(), await stranger.channelsGet()]).toEqual([[], []]);
  for (const attempt of [
    () => stranger.postLinksIdGet(rule),
    () => stranger.postLinksIdPut({ id: rule.id, postLinkCreateUpdateRequest: rule }),
    () => stranger.postLinksIdDelete(rule),
    () => stranger.postLinksPost({ postLinkCreateUpdateRequest: rule }),
    () => stranger.getChannelAvailablePosts({ id: rule.channelId }),
    () => stranger.channelsIdDelete({ id: rule.channelId }),
  ])
    await expect(attempt()).rejects.toThrow('does not exist');

  const idToken = (await auth.currentUser?.getIdToken()) ?? '';
  await expect(createRovantaClient(idToken).postLinksGet()).rejects.toThrow('access token is not valid');
  const owner = hub.accounts.get('cuddlepost') ?? null;
  expect(mayReadDocument(owner, 'postLinkAccounts/cuddlepost/rules/adopt-barnaby', {}, hub.documents)).toBe(
    false,
  );
});

test('requesting the desktop setup email renews an expired connection after a few seconds', async () => {
  const client = await signIn('lowhum');
  const reach = () => client.connectionsIdAvailableChannelsGet({ id: 'instagram' });
  await expect(client.channelsGet()).rejects.toThrow(/Cannot call API for app.*on behalf of user/);

  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  const sendRovantaEmailRequest = { action: 'finish-via-desktop', link: 'http://localhost/rovanta' } as const;
  await storeService.storeApiControllerSendRovantaEmails({ sendRovantaEmailRequest });
  await expect(reach()).rejects.toThrow('Cannot call API');
  jest.advanceTimersByTime(5000);
  jest.useRealTimers();

  const [account] = await reach();
  expect(hub.documents.get('privateProfiles/lowhum')?.rovanta).toMatchObject({
    onboardingFinished: true,
    connectionStatus: 'success',
    waitingForAppSetup: true,
  });
  const channelCreateRequest = { connectionId: 'instagram', ...account } as never;
  await expect(client.channelsPost({ channelCreateRequest })).rejects.toThrow('is connected already');
});

test('posts are returned in pages, and the server sets a rule’s timestamps', async () => {
  const client = await signIn('cuddlepost');
  const first = await client.getChannelAvailablePosts({ id: 'instagram' });
  const last = await client.getChannelAvailablePosts({ id: 'instagram', after: first.paging.cursors?.after });
  const posts = [...first.data, ...last.data].map(({ extId }) => extId);
  expect(new Set(posts).size).toBe(hub.documents.list('postLinkAccounts/cuddlepost/posts').length);
  expect(last.paging).toEqual({});

  const draft = await client.postLinksIdGet({ id: 'meet-pepper' });
  const put = async (changes: object) => {
    await client.postLinksIdPut({ id: draft.id, postLinkCreateUpdateRequest: { ...draft, ...changes } });
    return client.postLinksIdGet(draft);
  };
  const published = await put({ status: 'published', createdAt: 1, lastPublishedAt: 1 });
  expect(published.createdAt).toBe(draft.createdAt);
  expect(published.lastPublishedAt).toBeGreaterThan(Number(draft.createdAt));
  expect(await put({ status: 'draft' })).toEqual({ ...published, status: 'draft' });
  await expect(put({ commentResponses: 'Hello' })).rejects.toThrow(
    'commentResponses is missing or not valid',
  );
});
