import { getItemAsync, isAvailableAsync, setItemAsync } from 'expo-secure-store';
import { INSTALLATION_KEY, localInstallationId } from './installationId';
import { storedId } from './storedId';

const secureStore = { getItem: getItemAsync, setItem: setItemAsync };

/** The secure store outlives a removal of the app. */
export const getDeviceID = async () =>
  (await isAvailableAsync()) ? (await storedId(secureStore, INSTALLATION_KEY)).id : localInstallationId();
