import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { clearAsyncStorageExceptDebugFlags } from './clearAsyncStorageExceptDebugFlags';
import { useDebugFlag } from './useDebugFlag';

beforeEach(() => AsyncStorage.clear());

const openFlag = () => renderHook(() => useDebugFlag('fast', true)).result;

test('a flag that is set to false stays false after a restart, although its default is true', async () => {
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

test("a flag that can't be stored keeps its value, and setting it rejects", async () => {
  const flag = openFlag();
  await waitFor(() => expect(flag.current[0]).toBe(true));
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('full'));
  await act(() => expect(flag.current[1](false)).rejects.toThrow('full'));
  expect(flag.current[0]).toBe(true);
});

test('after a logout the storage holds only debug flags and data that belongs to the device', async () => {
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
