import { renderHook } from '@testing-library/react-native';
import { checkForUpdateAsync } from 'expo-updates';
import { checkForNativeUpdates } from './checkForNativeUpdates';
import { useCheckForUpdates } from './useCheckForUpdates';

jest.mock('expo-updates', () => ({ checkForUpdateAsync: jest.fn(async () => ({ isAvailable: false })) }));
jest.mock('./checkForNativeUpdates', () => ({ checkForNativeUpdates: jest.fn(async () => {}) }));

test.each([
  [false, 0],
  [true, 1],
])(
  'with updates switched on (%s) a start asks %d times for a bundle, and always the store',
  (isOn, times) => {
    jest.clearAllMocks();
    jest.requireMock('expo-updates').isEnabled = isOn;
    renderHook(useCheckForUpdates);
    expect(checkForUpdateAsync).toHaveBeenCalledTimes(times);
    expect(checkForNativeUpdates).toHaveBeenCalledTimes(1);
  },
);
