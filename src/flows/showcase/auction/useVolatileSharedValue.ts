import { type DependencyList, useLayoutEffect, useRef } from 'react';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';

/** Mirrors a value to the UI thread, with its previous value. In the first call of `onChange`, `previous` is null. */
export const useVolatileSharedValue = <T>(
  value: T,
  onChange?: (value: T, previous: T | null) => void,
  extraDeps: DependencyList = [],
): [current: SharedValue<T>, previous: SharedValue<T | null>] => {
  const current = useSharedValue(value);
  const previous = useSharedValue<T | null>(null);
  const last = useRef<{ value: T }>(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what else it depends on
  useLayoutEffect(() => {
    const before = last.current;
    last.current = { value };
    if (before) {
      previous.value = before.value;
      current.value = value;
    }
    if (!before || before.value !== value) onChange?.(value, before ? before.value : null);
  }, [value, onChange, ...extraDeps]);
  return [current, previous];
};
