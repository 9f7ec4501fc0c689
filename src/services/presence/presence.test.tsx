import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { act, render } from '@testing-library/react-native';
import { type ReactNode, Suspense } from 'react';
import { AppState, View } from 'react-native';
import { BehaviorSubject, type Subscription } from 'rxjs';
import { backInTouch$ } from '@/services/async/backInTouch$';
import { sleep } from '@/services/async/sleep';
import { provideCloud, type TreeRef, type TreeSnapshot } from '@/services/cloud';
import { OnLineStatusTracking } from './OnLineStatusTracking';
import { openPresence } from './openPresence';
import { RefreshUserTokenOnUserTypeChange } from './RefreshUserTokenOnUserTypeChange';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));

const hub = createHub();
const client = provideCloud(openClient(hub));
const settle = () => act(() => sleep(30));
const entries = () => Object.values(hub.tree.read('status/ann/devices/phone') ?? {});
const signIn = () => client.auth.signInWithCustomToken(hub.accounts.customToken('ann'));

const watch = (watcher: ReactNode) =>
  render(
    <View>
      <Suspense>{watcher}</Suspense>
    </View>,
  );

beforeEach(async () => {
  hub.tree.write('status', null);
  AppState.currentState = 'active';
  await signIn();
});

test('each time online in the foreground has an entry, which the server ends if the connection is lost', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { unmount } = watch(<OnLineStatusTracking />);
  await settle();
  expect(entries()).toMatchObject([{ state: 'online', first_connected_at: expect.any(Number) }]);

  act(client.transport.cut);
  expect(entries()).toMatchObject([{ state: 'offline', disconnected_at: expect.any(Number) }]);
  act(client.transport.mend);
  await settle();
  expect(entries()).toMatchObject([{ state: 'offline' }, { state: 'online' }]);

  AppState.currentState = 'background';
  act(() => {
    for (const [, tell] of listen.mock.calls) tell('background');
  });
  await settle();
  expect(entries()).toMatchObject([{}, { state: 'offline', left_at: expect.any(Number) }]);
  unmount();
});

test('backInTouch$ emits after a lost connection or a return to the foreground, once for both, and not at the start', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const turn = (state: 'active' | 'inactive' | 'background') => {
    for (const [, tell] of listen.mock.calls) tell(state);
  };
  const back = jest.fn();
  client.transport.cut();
  const early = backInTouch$.subscribe(back);
  client.transport.mend();
  turn('inactive');
  turn('active');
  await settle();
  expect(back).toHaveBeenCalledTimes(0);

  client.transport.cut();
  const opensMeanwhile = jest.fn();
  const late = backInTouch$.subscribe(opensMeanwhile);
  client.transport.mend();
  await settle();
  expect([back, opensMeanwhile].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);

  turn('background');
  client.transport.cut();
  turn('active');
  expect(back).toHaveBeenCalledTimes(1);
  client.transport.mend();
  await settle();
  expect(back).toHaveBeenCalledTimes(2);
  early.unsubscribe();
  late.unsubscribe();
});

test('backInTouch$ emits when an app that started offline gets its first connection', async () => {
  jest.useFakeTimers();
  client.transport.cut();
  const back = jest.fn();
  const following = backInTouch$.subscribe(back);
  await jest.advanceTimersByTimeAsync(10_000);
  client.transport.mend();
  await jest.advanceTimersByTimeAsync(100);
  expect(back).toHaveBeenCalledTimes(1);
  following.unsubscribe();
  jest.useRealTimers();
});

/** A fake of Android's SDK: it disconnects after a minute without listeners or `onDisconnect`, until the next use. */
const idlingDatabase = (mayListen: boolean) => {
  const database = client.database();
  const isOpen$ = new BehaviorSubject(true);
  const reasons = new Set<unknown>();
  const followers = new Map<unknown, Subscription>();
  let closing: ReturnType<typeof setTimeout> | undefined;
  const use = () => {
    clearTimeout(closing);
    closing = setTimeout(() => isOpen$.next(reasons.size > 0), 60_000);
    if (!isOpen$.value) isOpen$.next(true);
  };
  const watched = (ref: TreeRef, path: string): TreeRef => ({
    ...ref,
    push: () => watched(ref.push(), path),
    on: (_event, listener) => {
      if (path === '.info/connected') {
        const tell = (isOpen: boolean) => listener({ val: () => isOpen } satisfies TreeSnapshot);
        followers.set(listener, isOpen$.subscribe(tell));
        return;
      }
      if (mayListen) reasons.add(listener);
      use();
    },
    off: (_event, listener) => {
      followers.get(listener)?.unsubscribe();
      if (reasons.delete(listener)) use();
    },
    onDisconnect: () => {
      reasons.add('last words');
      use();
      return ref.onDisconnect();
    },
  });
  use();
  return { ref: (path: string) => watched(database.ref(path), path) };
};

test.each([true, false])(
  'a late sign-in shows as online and a return to the foreground is noticed, though Android’s SDK idles (may listen: %s)',
  async (mayListen) => {
    await client.auth.signOut();
    const listen = jest.spyOn(AppState, 'addEventListener');
    const turn = (state: 'active' | 'background') => {
      for (const [, tell] of listen.mock.calls) tell(state);
    };
    jest.useFakeTimers();
    const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
    const idling = jest.spyOn(client, 'database').mockReturnValue(idlingDatabase(mayListen));
    const { unmount } = watch(<OnLineStatusTracking />);
    const back = jest.fn();
    const following = backInTouch$.subscribe(back);
    await wait(70);
    act(() => turn('background'));
    await wait(70);
    act(() => turn('active'));
    await wait(1);
    expect(back).toHaveBeenCalledTimes(1);

    await wait(70);
    await act(signIn);
    await wait(70);
    expect(entries()).toMatchObject([{ state: 'online' }]);
    following.unsubscribe();
    unmount();
    idling.mockRestore();
    jest.useRealTimers();
  },
);

test('a presence that is closed before it has opened never shows as online', async () => {
  openPresence('ann', 'phone')();
  await settle();
  expect(entries()).toEqual([]);
  client.transport.cut(); // nor has the server anything to write on the disconnect
  expect(entries()).toEqual([]);
  client.transport.mend();
  await settle();
});

test('a new seller’s ID token is renewed until it contains the seller role, at most ten times', async () => {
  hub.documents.set('profiles/ann', { userType: 'normal' });
  hub.accounts.put({ uid: 'ann', claims: { roles: ['user'] } });
  const { unmount } = watch(<RefreshUserTokenOnUserTypeChange />);
  await settle();
  const user = client.auth.currentUser;
  if (!user) throw new Error('Nobody is signed in');
  const renew = jest.spyOn(user, 'getIdTokenResult');

  jest.useFakeTimers();
  const change = async (userType: string, seconds: number) => {
    renew.mockClear();
    await act(async () => {
      hub.documents.update('profiles/ann', { userType });
      await jest.advanceTimersByTimeAsync(1);
    });
    await act(() => jest.advanceTimersByTimeAsync(seconds * 1000 + 100));
    return renew.mock.calls.length;
  };
  expect(await change('seller', 2)).toBe(2);
  hub.accounts.put({ uid: 'ann', claims: { roles: ['user', 'seller'] } });
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  expect(renew).toHaveBeenCalledTimes(3);
  expect(await change('normal', 30)).toBe(10);
  jest.useRealTimers();
  unmount();
});
