import AppStorage, { Key } from '@/services/storage/AppStorage';
import { reloadApp } from './reloadApp';

/** In ms. If the app starts within this time after `restartAtRest`, that was the restart. */
const LONGEST_START = 30_000;

export const restartAtRest = async () => {
  await AppStorage.storeNumberData(Key.RestartedAtRest, Date.now());
  await reloadApp();
};

/**
 * Whether the app has just been started by `restartAtRest`. Phones then still report the link that first opened the app
 * and the last tapped push message, perhaps from days ago: these must not be opened again.
 */
export const isRestartedAtRest = async () => {
  const at = await AppStorage.getNumberData(Key.RestartedAtRest);
  return at !== undefined && Math.abs(Date.now() - at) < LONGEST_START;
};
