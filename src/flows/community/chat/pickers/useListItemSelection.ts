import { useState } from 'react';
import { usePersistFn } from '@/services/async/usePersistFn';

/** Returns the keys of the selected items, and a function that selects or deselects an item. */
export const useListItemSelection = <Item>(keyOf: (item: Item) => string) => {
  const [selection, setSelection] = useState<string[]>([]);
  const toggle = usePersistFn((item: Item) => {
    const key = keyOf(item);
    setSelection((keys) => (keys.includes(key) ? keys.filter((other) => other !== key) : [...keys, key]));
  });
  return [selection, toggle] as const;
};
