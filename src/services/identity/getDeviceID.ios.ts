import {
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  getItemAsync,
  isAvailableAsync,
  setItemAsync,
} from 'expo-secure-store';
import { INSTALLATION_KEY, localInstallationId } from './installationId';
import { storedId } from './storedId';

/** A phone that is set up from this one's copy is another device: the id stays here. */
const keychainAccessible = AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY;
const secureStore = {
  getItem: (key: string) => getItemAsync(key),
  setItem: (key: string, id: string) => setItemAsync(key, id, { keychainAccessible }),
};

let known: string | undefined;

/**
 * The secure store outlives a removal of the app. It is read once: it waits for whatever else Expo's modules do, and each
 * request asks for the id, also a bid.
 */
export const getDeviceID = async () => {
  if (!(await isAvailableAsync())) return localInstallationId();
  known ??= (await storedId(secureStore, INSTALLATION_KEY)).id;
  return known;
};
