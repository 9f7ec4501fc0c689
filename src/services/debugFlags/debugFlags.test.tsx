import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { clearAsyncStorageExceptDebugFlags } from './clearAsyncStorageExceptDebugFlags';
import { useDebugFlag } from './useDebugFlag';

beforeEach(() => AsyncStorage.clear());

const openFlag = () => renderHook(() => useDebugFlag('fast', true)).result;

test('a flag keeps "false" through a restart, and its default holds only while nothing is set', async () => {
  const flag = openFlag();
  await waitFor(() => expect(flag.current[0]).toBe(true));

  await act(() => flag.current[1](false));
  expect(flag.current[0]).toBe(false);
  expect(await AsyncStorage.getItem('debug.flags.fast')).toBe('{"value":false}');
  const reopened = openFlag();
  await waitFor(() => expect(reopened.current[0]).toBe(false));

  await act(() => reopened.current[1](null));
  expect(reopened.current[0]).toBeUndefined();
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
});

test("a flag that can't be stored stays as it was, and says so", async () => {
  const flag = openFlag();
  await waitFor(() => expect(flag.current[0]).toBe(true));
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('full'));
  await act(() => expect(flag.current[1](false)).rejects.toThrow('full'));
  expect(flag.current[0]).toBe(true);
});

test('after a logout only the flags and what the device itself has seen are left', async () => {
  const kept = [
    'debug.flags.enablePasswordSigninMethod',
    'live.kestrix.app.onboarding.v2.has_completion',
    'live.kestrix.app.onboarding.v2.progress',
    'live.kestrix.app.live.kestrix.played.introVideo',
    'live.kestrix.app.anonymous.video.feeds.session.id',
    'DailyLaunchCount',
    'onboarding.asked_steps',
    'android.notification.permission.status',
    'local-backend-user',
  ];
  const gone = [
    'LaunchCount',
    'onboarding.v2.progress',
    'live.kestrix.app.DailyLaunchCount',
    'com.kestrix.session.key',
  ];
  await AsyncStorage.multiSet([...kept, ...gone].map((key) => [key, '1']));
  await clearAsyncStorageExceptDebugFlags();
  expect(new Set(await AsyncStorage.getAllKeys())).toEqual(new Set(kept));
});
