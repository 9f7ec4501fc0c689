import { type DependencyList, useRef } from 'react';

/**
 * A list keeps the page size that it began with: numbered pages of two sizes would leave items out between them.
 * `restartsWith` are the values whose change makes the list begin anew.
 */
export const usePageSize = (wanted: number, restartsWith: DependencyList = []) => {
  const kept = useRef({ pageSize: wanted, restartsWith });
  if (restartsWith.some((value, place) => value !== kept.current.restartsWith[place]))
    kept.current = { pageSize: wanted, restartsWith };
  return kept.current.pageSize;
};
