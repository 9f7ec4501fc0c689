import AsyncStorage from '@react-native-async-storage/async-storage';
import { renderHook } from '@testing-library/react-native';
import { sleep } from '@/services/async/sleep';
import { appEnvironment } from '@/services/environment';
import { presentNewVersion } from './presentNewVersion';
import { useTrackVersionUpgrade } from './useTrackVersionUpgrade';

jest.mock('./presentNewVersion', () => ({ presentNewVersion: jest.fn() }));
appEnvironment.version = '3.61.5';

it.each([
  [null, 0],
  ['3.61.5', 0],
  ['3.61.0', 0],
  ['3.60.9', 1],
  ['3.62.0', 1],
  ['once upon a time', 1],
])(
  'if the last used version was %s, "Latest Updates" is shown %d times in two launches',
  async (seen, times) => {
    jest.mocked(presentNewVersion).mockClear();
    await AsyncStorage.clear();
    if (seen) await AsyncStorage.setItem('com.kestrix.app.version', seen);
    for (let start = 0; start < 2; start++) {
      renderHook(() => useTrackVersionUpgrade());
      await sleep(5);
    }
    expect(presentNewVersion).toHaveBeenCalledTimes(times);
    expect(await AsyncStorage.getItem('com.kestrix.app.version')).toBe('3.61.5');
  },
);
