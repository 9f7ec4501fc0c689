import { type DependencyList, useRef } from 'react';

/**
 * Keeps the page size that a list started with: numbered pages of different sizes would skip items. The size only
 * changes together with a value of `restartsWith`, which restarts the list.
 */
export const usePageSize = (wanted: number, restartsWith: DependencyList = []) => {
  const kept = useRef({ pageSize: wanted, restartsWith });
  if (restartsWith.some((value, place) => value !== kept.current.restartsWith[place]))
    kept.current = { pageSize: wanted, restartsWith };
  return kept.current.pageSize;
};
