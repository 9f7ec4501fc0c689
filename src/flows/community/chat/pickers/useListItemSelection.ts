import { useState } from 'react';
import { usePersistFn } from '@/services/async/usePersistFn';

/** The keys of the chosen items, and a function that chooses an item or takes it back. */
export const useListItemSelection = <Item>(keyOf: (item: Item) => string) => {
  const [selection, setSelection] = useState<string[]>([]);
  const toggle = usePersistFn((item: Item) => {
    const key = keyOf(item);
    setSelection((keys) => (keys.includes(key) ? keys.filter((other) => other !== key) : [...keys, key]));
  });
  return [selection, toggle] as const;
};
