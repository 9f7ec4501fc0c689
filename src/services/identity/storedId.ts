import { randomUUID } from 'expo-crypto';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';

interface Store {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
}
interface StoredId {
  id: string;
  isNew: boolean;
}

const running = new Map<string, Promise<StoredId>>();
/** Ids that couldn't be stored. They are only kept in memory. */
const unstored = new Map<string, string>();

const readOrMake = async (store: Store, key: string) => {
  const stored = unstored.get(key) ?? (await store.getItem(key));
  if (stored) return { id: stored, isNew: false };
  const id = randomUUID();
  await store.setItem(key, id).catch((failure) => {
    onErrorIgnore(failure);
    unstored.set(key, id);
  });
  return { id, isNew: true };
};

/** An id made on first use and kept from then on. Calls at the same moment get the same one. */
export const storedId = (store: Store, key: string) => {
  const reading = running.get(key) ?? readOrMake(store, key).finally(() => running.delete(key));
  running.set(key, reading);
  return reading;
};

export const forgetUnstoredId = (key: string) => void unstored.delete(key);
