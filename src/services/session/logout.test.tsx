import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { getSessionId } from '@/services/identity/getSessionId';
import { currentUserId } from './currentUserId';
import { logout } from './logout';
import { notificationState$ } from './notificationState$';
import { onLogout } from './onLogout';
import { useTrackSession } from './useTrackSession';

jest.mock('expo-crypto', () => ({ randomUUID: jest.requireActual('node:crypto').randomUUID }));

const hub = createHub();
const client = provideCloud(openClient(hub));
const signIn = () => client.auth.signInWithCustomToken(hub.accounts.customToken('ann'));
const settle = () => act(() => sleep(50));
const sessions = () => hub.documents.list('privateProfiles/ann/sessions').map(({ data }) => data);

test('each sign-in has its own session document, which is kept up to date until the logout', async () => {
  const forgotten = jest.fn();
  const unregister = onLogout(forgotten);
  await AsyncStorage.multiSet([
    ['debug.flags.x', '1'],
    ['LaunchCount', '7'],
  ]);
  const { unmount } = renderHook(() => useTrackSession());
  await signIn();
  await settle();
  expect(sessions()).toEqual([]); // not written until the push permission is known

  notificationState$.next({ type: 'rejected' });
  await settle();
  expect(sessions()).toMatchObject([{ loggedIn: true, hasPushToken: false, platform: 'ios' }]);
  expect(sessions()[0]).not.toHaveProperty('pushToken');
  const loggedInAt = sessions()[0]?.loggedInAt;

  notificationState$.next({ type: 'granted', token: 'push-1' });
  await settle();
  expect(sessions()).toMatchObject([{ hasPushToken: true, pushToken: 'push-1', loggedInAt }]);

  await logout();
  expect([currentUserId(), forgotten.mock.calls.length]).toEqual([undefined, 1]);
  await signIn(); // immediately, while the storage is still being cleared
  await settle();
  expect(
    sessions()
      .map(({ loggedIn }) => loggedIn)
      .sort(),
  ).toEqual([false, true]);
  const { sessionId, newSession } = await getSessionId();
  expect(newSession).toBe(false);
  expect(hub.documents.get(`privateProfiles/ann/sessions/${sessionId}`)).toMatchObject({ loggedIn: true });
  expect(await AsyncStorage.multiGet(['debug.flags.x', 'LaunchCount'])).toEqual([
    ['debug.flags.x', '1'],
    ['LaunchCount', null],
  ]);
  unmount();
  unregister();
});

/** Replaces the write of the session's document with `set`. */
const writeSessionsBy = (set: () => Promise<void>) => {
  const doc = { collection: () => ({ doc: () => ({ set }) }) };
  return jest.spyOn(client, 'firestore').mockReturnValue({ collection: () => ({ doc: () => doc }) } as never);
};

test('a logout without a connection ends within seconds, and a refused one leaves the user signed in', async () => {
  await signIn();
  await getSessionId();
  const set = jest.fn((): Promise<void> => Promise.reject(new Error('refused')));
  const firestore = writeSessionsBy(set);
  await expect(logout()).rejects.toThrow('refused');
  expect(currentUserId()).toBe('ann');

  jest.useFakeTimers();
  set.mockReturnValue(new Promise(() => {}));
  const leaving = logout();
  await jest.advanceTimersByTimeAsync(5000);
  jest.useRealTimers();
  await leaving;
  expect(currentUserId()).toBeUndefined();
  firestore.mockRestore();
});

test('a user who signs in during a logout stays signed in', async () => {
  await signIn();
  await getSessionId();
  const firestore = writeSessionsBy(async () => {
    await client.auth.signInWithCustomToken(hub.accounts.customToken('mia'));
  });
  await logout();
  expect(currentUserId()).toBe('mia');
  firestore.mockRestore();
});

test('a logout signs the user out even if the SDK returns a new object for the same user meanwhile', async () => {
  await signIn();
  await getSessionId();
  const user = client.auth.currentUser;
  const renewed = jest.spyOn(client.auth, 'currentUser', 'get').mockImplementation(() => Object.create(user));
  await logout();
  renewed.mockRestore();
  expect(currentUserId()).toBeUndefined();
});
