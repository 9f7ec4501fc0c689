import { reloadAsync } from 'expo-updates';

/** Starts the app's code anew, as after an update. */
export const reloadApp = () => reloadAsync();
