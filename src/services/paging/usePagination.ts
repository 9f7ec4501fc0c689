import { useMemo } from 'react';
import { defaultMergeAdded } from './defaultMergeAdded';
import { defaultMergeUpdated } from './defaultMergeUpdated';
import { firstOfEachId } from './firstOfEachId';
import type { LiveQuery } from './LiveQuery';
import type { PaginationState } from './PaginationState';
import { useDocumentPages } from './useDocumentPages';
import { useFuse } from './useFuse';
import { useLiveWindow } from './useLiveWindow';

type Merge<Item> = (documents: Item[], items: Item[]) => Item[];

interface PaginationOptions<Item> {
  pageSize?: number;
  /** If false, the list only loads pages and isn't updated in real time. */
  keepListen?: boolean;
  /** The same documents, sorted by their latest change. If set, changes of loaded items are shown in real time. */
  updatesQuery?: LiveQuery<Item>;
  mergeAdded?: Merge<Item>;
  mergeUpdated?: Merge<Item>;
}

/**
 * A list of documents, page by page. New documents appear on top in real time. A new `query` object restarts it: keep
 * it stable.
 */
export const usePagination = <Item extends { id: string }>(
  query: LiveQuery<Item>,
  {
    pageSize = 18,
    keepListen = true,
    updatesQuery,
    mergeAdded = defaultMergeAdded,
    mergeUpdated = defaultMergeUpdated,
  }: PaginationOptions<Item> = {},
): PaginationState<Item> => {
  const { list, change, restart, reset, refresh, loadMore, catchUp } = useDocumentPages(query, pageSize);
  const { items, run, source, ...state } = list.current;

  const { isBlown, tick } = useFuse(restart);

  const isOpen = keepListen && source === query && !state.isInitializing && !isBlown;
  const windowOf = { pageSize, run, isOpen, onFullPage: tick };
  const added = useLiveWindow({
    ...windowOf,
    query,
    onFull: (documents) => change({ items: mergeAdded(documents, list.current.items) }),
  });
  const updated = useLiveWindow({
    ...windowOf,
    query: updatesQuery,
    onFull: (documents) => change({ items: mergeUpdated(documents, list.current.items) }),
  });

  const data = useMemo(
    () => firstOfEachId([...added, ...mergeUpdated(updated, items)]),
    [added, updated, items, mergeUpdated],
  );
  return { ...state, data, loadMore, reset, refresh, catchUp };
};
