import { getItemAsync, setItemAsync } from 'expo-secure-store';
import { getDeviceID } from './getDeviceID.ios';

jest.mock('@react-native-async-storage/async-storage', () => ({}));
jest.mock('expo-crypto', () => ({ randomUUID: () => 'phone' }));
jest.mock('expo-secure-store', () => ({
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 'this device only',
  isAvailableAsync: async () => true,
  getItemAsync: jest.fn(async () => null),
  setItemAsync: jest.fn(async () => {}),
}));

test('an iPhone reads its device ID once, and stores it for this device only', async () => {
  // The phone hasn't been unlocked since it was switched on.
  jest.mocked(getItemAsync).mockRejectedValueOnce(new Error('User interaction is not allowed.'));
  await expect(getDeviceID()).rejects.toThrow();
  expect(await Promise.all([getDeviceID(), getDeviceID()])).toEqual(['phone', 'phone']);
  expect(await getDeviceID()).toBe('phone');
  expect(getItemAsync).toHaveBeenCalledTimes(2);
  expect(jest.mocked(setItemAsync).mock.calls).toEqual([
    [expect.any(String), 'phone', { keychainAccessible: 'this device only' }],
  ]);
});
