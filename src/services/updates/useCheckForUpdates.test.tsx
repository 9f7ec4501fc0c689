import { renderHook } from '@testing-library/react-native';
import { getCalendars } from 'expo-localization';
import { checkForUpdateAsync, fetchUpdateAsync, reloadAsync } from 'expo-updates';
import { Alert, AppState, type AppStateStatus, Linking } from 'react-native';
import { type Cloud, provideCloud } from '@/services/cloud';
import { showAlert } from '@/services/errors/showAlert';
import AppStorage, { Key } from '@/services/storage/AppStorage';
import { checkForNativeUpdates } from './checkForNativeUpdates';
import { isRestartedAtRest } from './restartAtRest';
import { useCheckForUpdates } from './useCheckForUpdates';

jest.mock('expo-localization', () => ({ getCalendars: jest.fn(() => [{ timeZone: 'America/New_York' }]) }));
jest.mock('expo-updates', () => ({
  checkForUpdateAsync: jest.fn(async () => ({ isAvailable: false })),
  fetchUpdateAsync: jest.fn(async () => ({ isNew: false })),
  reloadAsync: jest.fn(async () => {}),
}));
jest.mock('./getNativeAppVersion', () => ({ getNativeAppVersion: () => '1.0.0' }));
jest.mock('./checkForNativeUpdates', () => ({ checkForNativeUpdates: jest.fn(async () => {}) }));

beforeEach(() => {
  jest.clearAllMocks();
  provideCloud({ push: null } as Cloud);
});

test.each([
  [false, 0],
  [true, 1],
])(
  'with updates enabled (%s) the app checks %d times for a bundle at its start, and always checks the store',
  (isOn, times) => {
    jest.requireMock('expo-updates').isEnabled = isOn;
    renderHook(useCheckForUpdates, { initialProps: () => true });
    expect(checkForUpdateAsync).toHaveBeenCalledTimes(times);
    expect(checkForNativeUpdates).toHaveBeenCalledTimes(1);
  },
);

test('the app restarts to adopt a new time zone, but only when nothing is open', async () => {
  jest.useFakeTimers();
  const listening = jest.spyOn(AppState, 'addEventListener');
  const isHomeAlone = jest.fn(() => false);
  renderHook(useCheckForUpdates, { initialProps: isHomeAlone });
  const tell = listening.mock.lastCall?.[1] as (state: AppStateStatus) => void;
  const travel = async () => {
    tell('background');
    await jest.advanceTimersByTimeAsync(3 * 60 * 60_000);
    tell('active');
    await jest.advanceTimersByTimeAsync(1000);
  };
  await travel();
  jest.mocked(getCalendars).mockReturnValue([{ timeZone: 'America/Los_Angeles' } as never]);
  await travel();
  expect(reloadAsync).not.toHaveBeenCalled();
  expect(await isRestartedAtRest()).toBe(false);
  isHomeAlone.mockReturnValue(true);
  // On an iPhone, a restart would close the alert before the user has read it.
  const alert = jest.spyOn(Alert, 'alert');
  void showAlert('The upload failed');
  await travel();
  expect(reloadAsync).not.toHaveBeenCalled();
  alert.mock.lastCall?.[2]?.[0]?.onPress?.();
  await travel();
  expect(reloadAsync).toHaveBeenCalledTimes(1);
  expect(await isRestartedAtRest()).toBe(true);
  jest.useRealTimers();
});

test.each([
  ['old if the user returned without a link', 6, false, true],
  ['new if the user returned through it', 6, true, false],
  ['new if the user was away only for a moment', 1, false, false],
])(
  'an urgent update restarts the app, and its last link counts as %s',
  async (_, minutes, hasLink, isLinkOver) => {
    jest.useFakeTimers();
    await AppStorage.storeNumberData(Key.RestartedAtRest, 0);
    jest.requireMock('expo-updates').isEnabled = true;
    const listening = jest.spyOn(AppState, 'addEventListener');
    const links = jest.spyOn(Linking, 'addEventListener');
    renderHook(useCheckForUpdates, { initialProps: () => false });
    await jest.advanceTimersByTimeAsync(0);
    const manifest = { extra: { targetVersion: '1.0.0' } };
    jest.mocked(checkForUpdateAsync).mockResolvedValueOnce({ isAvailable: true, manifest } as never);
    jest.mocked(fetchUpdateAsync).mockResolvedValueOnce({ isNew: true, manifest } as never);
    const tell = listening.mock.lastCall?.[1] as (state: AppStateStatus) => void;
    tell('background');
    await jest.advanceTimersByTimeAsync(minutes * 60_000);
    if (hasLink) links.mock.lastCall?.[1]({ url: 'kestrix://alice' });
    tell('active');
    await jest.advanceTimersByTimeAsync(1000);
    expect(reloadAsync).toHaveBeenCalledTimes(1);
    expect(await isRestartedAtRest()).toBe(isLinkOver);
    jest.useRealTimers();
  },
);
