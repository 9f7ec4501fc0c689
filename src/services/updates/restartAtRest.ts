import AppStorage, { Key } from '@/services/storage/AppStorage';
import { reloadApp } from './reloadApp';

/** A start takes seconds. */
const LONGEST_START = 30_000;

export const restartAtRest = async () => {
  await AppStorage.storeNumberData(Key.RestartedAtRest, Date.now());
  await reloadApp();
};

/**
 * Whether this run follows such a restart. Phones go on telling the link that first opened the app and the message that
 * was tapped last, perhaps days ago: these have led somewhere already.
 */
export const isRestartedAtRest = async () => {
  const at = await AppStorage.getNumberData(Key.RestartedAtRest);
  return at !== undefined && Math.abs(Date.now() - at) < LONGEST_START;
};
