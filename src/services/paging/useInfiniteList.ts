import { useEffect } from 'react';
import { useAutoUpdatingRef } from '@/services/observables/useAutoUpdatingRef';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useStableRef } from '@/services/observables/useStableRef';
import { createInfiniteList, type InfiniteListInputs } from './infiniteList';

export interface InfiniteListStatus {
  offset: number;
  limit: number;
  /** True once the list has started, even if nothing is loaded yet. */
  initialized: boolean;
  isRefreshing: boolean;
  isLoading: boolean;
  error: unknown;
  hasMore: boolean;
  loadedDataLength: number;
}

/** A list that loads page by page, by offset. */
export const useInfiniteList = <Item, Params extends unknown[] = []>(
  inputs: InfiniteListInputs<Item, Params>,
) => {
  const latest = useAutoUpdatingRef(inputs);
  const { state$, start, ...operations } = useStableRef(() => createInfiniteList(() => latest.current));
  useEffect(() => {
    start();
  }, [start]);
  const [{ data, failedOffset: _, ...state }] = useBehaviorSubject(state$);
  const status: InfiniteListStatus = { ...state, limit: inputs.limit, loadedDataLength: data.length };
  return { ...operations, data, status };
};
