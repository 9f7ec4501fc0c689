import { useMemo, useState } from 'react';
import { isArrayEqual } from '@/domain/basics/isArrayEqual';
import { isNotNull } from '@/domain/basics/isNotNull';
import { useAutoUpdatingRef } from '@/services/observables/useAutoUpdatingRef';
import type { AnyPrefixCell } from './ColumnPrefixCell';

const none: readonly AnyPrefixCell[] = [];

/** Returns the cells of a list. They are rebuilt only if the items or the prefixes have changed, or by `reload`. */
export const useColumnCells = <Item, Cell>(
  items: readonly Item[],
  prefixes: readonly AnyPrefixCell[] = none,
  mapData: (item: Item) => Cell | null | undefined,
) => {
  const data = useAutoUpdatingRef(items, isArrayEqual).current;
  const fixed = useAutoUpdatingRef(prefixes, isArrayEqual).current;
  const latestMapData = useAutoUpdatingRef(mapData);
  const [reloaded, reloadWith] = useState<{ data: unknown; fixed: unknown; first?: Cell }>();
  return useMemo(() => {
    const isFresh = reloaded?.data === data && reloaded.fixed === fixed;
    const first = isFresh ? reloaded.first : undefined;
    const cells = [first, ...data.map((item) => latestMapData.current(item))].filter(isNotNull);
    return {
      cells,
      all: [...fixed, ...cells],
      reload: (item?: Cell) => reloadWith({ data, fixed, first: item }),
    };
  }, [data, fixed, reloaded, latestMapData]);
};
