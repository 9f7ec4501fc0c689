import AsyncStorage from '@react-native-async-storage/async-storage';
import { DEBUG_FLAG_PREFIX } from './debugFlagPrefix';

export interface StoredFlag<Value> {
  value: Value;
}

/** Resolves to the value that a tester has set on this device, or to undefined. */
export const readDebugFlag = async <Value>(name: string) => {
  const text = await AsyncStorage.getItem(DEBUG_FLAG_PREFIX + name);
  const stored: StoredFlag<Value> | undefined = text ? JSON.parse(text) : undefined;
  return stored?.value;
};
