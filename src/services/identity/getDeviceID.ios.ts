import {
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  getItemAsync,
  isAvailableAsync,
  setItemAsync,
} from 'expo-secure-store';
import { INSTALLATION_KEY, localInstallationId } from './installationId';
import { storedId } from './storedId';

/** The id stays on this phone: a phone that is set up from its backup is another device. */
const keychainAccessible = AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY;
const secureStore = {
  getItem: (key: string) => getItemAsync(key),
  setItem: (key: string, id: string) => setItemAsync(key, id, { keychainAccessible }),
};

let known: string | undefined;

/**
 * The id is in the secure store, which survives uninstalling the app. It is read only once, as a read waits for
 * other calls to Expo's modules, and each request needs the id, even a bid.
 */
export const getDeviceID = async () => {
  if (!(await isAvailableAsync())) return localInstallationId();
  known ??= (await storedId(secureStore, INSTALLATION_KEY)).id;
  return known;
};
