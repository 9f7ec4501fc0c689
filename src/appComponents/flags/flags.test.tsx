import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { handleFlags } from '@backend/server/flagService';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { renderHook, waitFor } from '@testing-library/react-native';
import { provideCloud } from '@/services/cloud';
import { useStatsigCheckGate, useStatsigGetExperiment } from '@/services/flags/flags';
import { StatsigState$ } from '@/services/flags/StatsigState$';
import { Key } from '@/services/storage/AppStorage';
import { useStatsig } from './useStatsig';

jest.mock('expo-crypto', () => ({ randomUUID: jest.requireActual('node:crypto').randomUUID }));
jest.mock('@/services/environment', () => ({
  ...jest.requireActual('@/services/environment'),
  localBackendUrl: 'http://flags.test',
}));

// `initStatsigUser$` keeps a timer running after its last subscriber: the test must not wait for that.
jest.useFakeTimers({ advanceTimers: true });

const hub = createHub();
const client = provideCloud(openClient(hub));
const asked = jest
  .spyOn(globalThis, 'fetch')
  .mockImplementation(async (url, request) =>
    handleFlags(new Request(String(url), { method: 'POST', body: String(request?.body) })),
  );

const useAll = () => {
  useStatsig();
  return {
    seller: useStatsigCheckGate({ key: 'seller' }),
    ofUser: useStatsigCheckGate({ key: 'seller', state: ['UpdateUserFinish'] }),
    group: useStatsigGetExperiment({ experiment: 'app_opened', parameter: 'Group' }),
    other: useStatsigGetExperiment({ experiment: 'app_opened', parameter: 'Other' }),
  };
};

test('the feature flags are those of the device until a user signs in, and then those of the user', async () => {
  hub.documents.set('profiles/ann', { firstName: 'Ann', userType: 'seller' });
  const { result } = renderHook(useAll);
  expect(result.current).toEqual({});
  await waitFor(() =>
    expect(result.current).toEqual({ seller: false, group: 'Control', other: 'defaultValue' }),
  );
  const device = await AsyncStorage.getItem(Key.statsigInstallationUser);
  expect(JSON.parse(device ?? '{}')).toMatchObject({ email: expect.stringMatching(/^0\.\d+@/) });

  await client.auth.signInWithCustomToken(hub.accounts.customToken('ann'));
  await waitFor(() => expect(result.current).toMatchObject({ seller: true, ofUser: true }));
  const calls = asked.mock.calls.length;
  hub.documents.update('profiles/ann', { firstName: 'Anna' });

  await client.auth.signOut();
  await waitFor(() => expect(StatsigState$.value).toBe('InitializationFinish'));
  expect(result.current).toMatchObject({ seller: false });
  expect(asked.mock.calls.length).toBe(calls + 1);
});
