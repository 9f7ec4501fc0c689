import { flagClient } from './flagClient';

jest.mock('expo-crypto', () => ({ randomUUID: () => 'device' }));
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@/services/environment', () => ({ appEnvironment: {}, localBackendUrl: 'http://market.test' }));
jest.mock('./flagUsers', () => ({ installationUser: async () => ({}) }));

test('a build without a key sends nothing to the vendor, not even errors of its SDK', async () => {
  const asked = new Promise<string[]>((resolve) => {
    const addresses: string[] = [];
    globalThis.fetch = async (address) => {
      addresses.push(String(address));
      if (String(address).includes('exception')) resolve(addresses);
      return Response.json({ has_updates: true, time: 1, feature_gates: {} });
    };
  });
  await flagClient.open();
  // The package fails on a gate without a name.
  flagClient.checkGate(undefined as never);
  expect(new Set((await asked).map((address) => new URL(address).host))).toEqual(new Set(['market.test']));
});
