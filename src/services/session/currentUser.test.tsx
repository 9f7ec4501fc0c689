import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { act, renderHook } from '@testing-library/react-native';
import type { Observable } from 'rxjs';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { currentUserCategories$ } from './currentUserCategories$';
import { currentUserId } from './currentUserId';
import { currentUserPrivateProfile$ } from './currentUserPrivateProfile$';
import { currentUserProfile$ } from './currentUserProfile$';
import { isCurrentUserAnonymous } from './isCurrentUserAnonymous';
import { isCurrentUserGuest } from './isCurrentUserGuest';
import { useAuthToken } from './useAuthToken';
import { useCurrentUserId } from './useCurrentUserId';
import { useCurrentUserPrivateProfile } from './useCurrentUserPrivateProfile';
import { useIsAnonymousUser } from './useIsAnonymousUser';
import { useIsCurrentUserAdminLogin } from './useIsCurrentUserAdminLogin';
import { useIsCurrentUserAnonymous } from './useIsCurrentUserAnonymous';
import { useIsCurrentUserGuest } from './useIsCurrentUserGuest';

const hub = createHub();
const client = provideCloud(openClient(hub));
const settle = () => act(() => sleep(20));
const signIn = async (uid: string, claims?: object) => {
  await client.auth.signInWithCustomToken(hub.accounts.customToken(uid, { ...claims }));
  await settle();
};
const signOut = async () => {
  await client.auth.signOut();
  await settle();
};

beforeAll(() => {
  hub.accounts.put({ uid: 'ann' });
  hub.accounts.put({ uid: 'gus', claims: { isGuest: true } });
  hub.documents.set('profiles/ann', { firstName: 'Ann', userType: 'normal' });
  hub.documents.set('profiles/gus', { firstName: 'Gus', userType: 'guest' });
  hub.documents.set('privateProfiles/ann', { email: 'ann@example.test' });
  hub.documents.set('privateProfiles/gus', { email: 'gus@example.test' });
  hub.documents.set('categorizedResources/1', { resourceType: 'USER', userId: 'ann', categoryId: 'cards' });
});
afterEach(signOut);

const follow = <T,>(stream: Observable<T>) => {
  const seen: (T | Error)[] = [];
  const subscription = stream.subscribe({
    next: (value) => seen.push(value),
    error: (failure) => seen.push(failure),
  });
  return { seen, end: () => subscription.unsubscribe() };
};

test('the user streams switch to each new user, and emit nothing more about the previous one', async () => {
  const streams = [currentUserProfile$, currentUserPrivateProfile$, currentUserCategories$].map((stream) =>
    follow<unknown>(stream),
  );
  await settle();
  await signIn('ann');
  await signIn('gus');
  hub.documents.update('profiles/ann', { firstName: 'Anna' });
  await signOut();
  for (const { end } of streams) end();
  expect(streams.map(({ seen }) => seen)).toEqual([
    [
      null,
      { id: 'ann', firstName: 'Ann', userType: 'normal' },
      { id: 'gus', firstName: 'Gus', userType: 'guest' },
      null,
    ],
    [null, { id: 'ann', email: 'ann@example.test' }, { id: 'gus', email: 'gus@example.test' }, null],
    [[], [{ id: '1', resourceType: 'USER', userId: 'ann', categoryId: 'cards' }], [], []],
  ]);
});

test('after a refused read the next subscriber gets the document', async () => {
  await signIn('ann');
  const refusal = Object.assign(new Error('No access'), { code: 'permission-denied' });
  const firestore = jest.spyOn(client, 'firestore').mockImplementationOnce(() => {
    throw refusal;
  });
  const refused = follow(currentUserPrivateProfile$);
  await act(() => sleep(1100));
  firestore.mockRestore();
  const next = follow(currentUserPrivateProfile$);
  await settle();
  for (const { end } of [refused, next]) end();
  expect([refused.seen, next.seen]).toEqual([[refusal], [{ id: 'ann', email: 'ann@example.test' }]]);
});

const useEverything = () => ({
  id: useCurrentUserId(),
  email: useCurrentUserPrivateProfile()?.email,
  isAnonymous: useIsCurrentUserAnonymous(),
  isGuest: useIsCurrentUserGuest(),
  isAdmin: useIsCurrentUserAdminLogin(),
  isAnonymousByProfile: useIsAnonymousUser(),
});

test.each([
  [undefined, {}, { isAnonymous: true, isAnonymousByProfile: true }],
  ['ann', {}, { email: 'ann@example.test' }],
  ['ann', { isKvrAdmin: true }, { email: 'ann@example.test', isAdmin: true }],
  ['gus', {}, { email: 'gus@example.test', isAnonymous: true, isGuest: true, isAnonymousByProfile: true }],
])(
  'the hooks return the ID, email address and type of the user %s with the claims %j',
  async (id, claims, expected) => {
    if (id) await signIn(id, claims);
    const { result } = renderHook(useEverything);
    await settle();
    const nothing = { isAnonymous: false, isGuest: false, isAdmin: false, isAnonymousByProfile: false };
    expect(result.current).toEqual({ id, email: undefined, ...nothing, ...expected });
    const { isAnonymous, isGuest } = result.current;
    expect([currentUserId(), await isCurrentUserAnonymous(), await isCurrentUserGuest()]).toEqual([
      id,
      isAnonymous,
      isGuest,
    ]);
  },
);

test('useAuthToken returns the new ID token after a refresh', async () => {
  const { result } = renderHook(() => useAuthToken());
  expect(result.current[0]).toBeUndefined();
  expect(await result.current[1]()).toBeUndefined();
  await signIn('ann');
  const [first, refresh] = result.current;
  hub.accounts.put({ uid: 'ann', claims: { roles: ['seller'] } });
  let fresh: string | undefined;
  await act(async () => {
    fresh = await refresh();
  });
  await settle();
  expect(fresh).not.toBe(first);
  expect(result.current[0]).toBe(fresh);
});
