import { useLayoutEffect } from 'react';
import { BehaviorSubject } from 'rxjs';
import { useStableRef } from '@/services/observables/useStableRef';
import { type AsyncPaginationOptions, useLoadedPages } from './useLoadedPages';

interface CursorPage<Item> {
  data: Item[];
  /** Missing or empty on the last page. */
  nextKey?: string | null;
}
type CursorLoader<Item> = (page: { nextKey?: string }) => Promise<CursorPage<Item> & { count?: number }>;

const first = {};
const nextOf = ({ nextKey }: CursorPage<unknown>) => (nextKey ? { nextKey } : undefined);

/** A list whose pages each contain the key of the next one. It can start with pages that are loaded already. */
export const useAsyncPaginationWithCursor = <Item extends { id: string }>(
  loader: CursorLoader<Item>,
  options?: AsyncPaginationOptions<Item>,
  initial?: CursorPage<Item>,
) => {
  const list = useLoadedPages(
    async (page: { nextKey?: string }) => {
      const result = await loader(page);
      return { data: result.data, next: nextOf(result) };
    },
    { ...options, first, initial: initial && { data: initial.data, next: nextOf(initial) } },
  );
  const data$ = useStableRef(() => new BehaviorSubject(list.data));
  useLayoutEffect(() => {
    if (data$.value !== list.data) data$.next(list.data);
  }, [data$, list.data]);
  return { ...list, data$ };
};
