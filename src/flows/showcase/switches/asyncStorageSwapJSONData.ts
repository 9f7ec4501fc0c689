import AppStorage from '@/services/storage/AppStorage';

/** The last swap of each key: two quick changes must not read the same old value. */
const swaps = new Map<string, Promise<void>>();

/** Replaces what is stored under the key by what `update` makes of it; null while there is nothing usable. */
export const asyncStorageSwapJSONData = <T>(key: string, update: (stored: T | null) => T): Promise<void> => {
  const swap = async () => AppStorage.storeJSONData(key, update(await AppStorage.getJSONData<T>(key)));
  const swapped = (swaps.get(key) ?? Promise.resolve()).then(swap);
  swaps.set(key, swapped);
  return swapped;
};
