import AppStorage from '@/services/storage/AppStorage';

/** The latest swap of each key. The next one waits for it: two quick changes must not read the same old value. */
const swaps = new Map<string, Promise<void>>();

/** Replaces the stored value by what `update` returns for it. `update` gets null if there is no valid value. */
export const asyncStorageSwapJSONData = <T>(key: string, update: (stored: T | null) => T): Promise<void> => {
  const swap = async () => AppStorage.storeJSONData(key, update(await AppStorage.getJSONData<T>(key)));
  const swapped = (swaps.get(key) ?? Promise.resolve()).then(swap);
  swaps.set(key, swapped);
  return swapped;
};
