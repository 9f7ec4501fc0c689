import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import { impactAsync } from 'expo-haptics';
import { haveIntroVideoPlayed$ } from '@/appComponents/onboarding/haveIntroVideoPlayed$';
import { useIntroVideoPlayback } from './useIntroVideoPlayback';

jest.mock('expo-haptics', () => ({
  ...jest.requireActual('expo-haptics'),
  impactAsync: jest.fn(async () => {}),
}));

const open = async () => {
  await act(async () => haveIntroVideoPlayed$.next(null));
  const { result, unmount } = renderHook(useIntroVideoPlayback);
  const report = (positionMillis: number, didJustFinish = false) =>
    act(async () =>
      result.current.onVideoPlaybackStatusChange({ isPlaying: true, positionMillis, didJustFinish }),
    );
  return { result, unmount, report };
};

test('the intro video triggers haptic feedback on its beats, and is stored as played when it ends', async () => {
  const { result, report, unmount } = await open();
  for (const position of [0, 500, 2000, 3300, 3400, 6000]) await report(position);
  expect(jest.mocked(impactAsync).mock.calls.flat()).toEqual(['light', 'medium', 'medium']);
  expect(result.current.played).toBeNull();
  await report(7200, true);
  expect(result.current).toMatchObject({ played: true, isPlaybackFinished: true });
  expect(await AsyncStorage.getItem('live.kestrix.app.live.kestrix.played.introVideo')).toBe('true');
  unmount();
});

test('an intro video that stalls for four seconds counts as played', async () => {
  jest.useFakeTimers();
  const { result, report } = await open();
  await act(() => jest.advanceTimersByTimeAsync(3900));
  await report(100);
  await act(() => jest.advanceTimersByTimeAsync(3900));
  await report(100); // it stands still
  expect(result.current.played).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(200));
  expect(result.current.played).toBe(true);
  jest.useRealTimers();
});
