import AsyncStorage from '@react-native-async-storage/async-storage';
import { storedId } from './storedId';

export const INSTALLATION_KEY = 'com.kestrix.installation.key';

/** The id of this installation, which stays the same until the app's storage is cleared. */
export const localInstallationId = async () => (await storedId(AsyncStorage, INSTALLATION_KEY)).id;
