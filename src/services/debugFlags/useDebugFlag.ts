import AsyncStorage from '@react-native-async-storage/async-storage';
import { useCallback, useEffect, useState } from 'react';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { DEBUG_FLAG_PREFIX } from './debugFlagPrefix';
import { readDebugFlag, type StoredFlag } from './readDebugFlag';

/**
 * A value that a tester sets on this device, and its setter; null unsets it. Other components see a change only after
 * they mount again.
 */
export const useDebugFlag = <Value>(name: string, defaultValue?: Value) => {
  const key = DEBUG_FLAG_PREFIX + name;
  const [value, setValue] = useState<Value>();

  useEffect(() => {
    let isCurrent = true;
    const read = async () => {
      const stored = await readDebugFlag<Value>(name);
      if (isCurrent) setValue(stored ?? defaultValue);
    };
    read().catch(onErrorIgnore);
    return () => {
      isCurrent = false;
    };
  }, [name, defaultValue]);

  const store = useCallback(
    async (next: Value | null | undefined) => {
      if (next === null || next === undefined) {
        await AsyncStorage.removeItem(key);
        setValue(undefined);
      } else {
        await AsyncStorage.setItem(key, JSON.stringify({ value: next } satisfies StoredFlag<Value>));
        setValue(next);
      }
    },
    [key],
  );
  return [value, store] as const;
};
