import { useRef, useState } from 'react';
import {
  SearchApiControllerSearchPublicListingsV2OrderEnum as Order,
  SearchApiControllerSearchPublicListingsV2SortByEnum as SortBy,
} from '@/api/enums/sorting';
import { isNotNull } from '@/domain/basics/isNotNull';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

const MOST = 30;
const none: string[] = [];

/** Removes duplicates, also those that differ only in upper and lower case. */
const distinctNames = (names: string[]) => {
  const known = new Set<string>();
  return names.filter((name) => {
    const key = name.trim().toLowerCase();
    return !known.has(key) && known.add(key);
  });
};

/** Suggests product names for a query, those of the best-selling products first. */
export const useProductSuggestions = () => {
  const { searchService } = useServiceFactory();
  const [suggestions, setSuggestions] = useState(none);
  const latestQuery = useRef('');
  const suggest = usePersistFn((query: string) => {
    latestQuery.current = query;
    if (!query) return setSuggestions(none);
    searchService
      .searchApiControllerSearchPublicListingsV2({
        query,
        sortBy: SortBy.SoldQuantityLast7Days,
        order: Order.Desc,
        pageNo: 1,
        pageSize: MOST,
      })
      .then(({ data }) => {
        // Responses may arrive in another order: ignore those to earlier queries.
        if (latestQuery.current !== query) return;
        setSuggestions(distinctNames(data.rows.map(({ name }) => name).filter(isNotNull)));
      })
      .catch(onErrorIgnore);
  });
  return { suggestions, suggest };
};
