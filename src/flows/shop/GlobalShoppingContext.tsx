import { createContext, type PropsWithChildren, useMemo, useState } from 'react';
import { BehaviorSubject } from 'rxjs';
import type {
  SearchApiControllerSearchPublicListingsV2OrderEnum,
  SearchApiControllerSearchPublicListingsV2SortByEnum,
} from '@/api/enums/sorting';
import type { FeaturedTagRow } from '@/api/models/search';
import { useGlobalSearchContext } from '@/appComponents/search/useGlobalSearchContext';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useStableRef } from '@/services/observables/useStableRef';
import { useFeaturedTags } from './useFeaturedTags';

export interface ProductSort {
  sortBy: SearchApiControllerSearchPublicListingsV2SortByEnum;
  sortOrder: SearchApiControllerSearchPublicListingsV2OrderEnum;
}
/** The shop's query, tags and sort order, kept while the user is on other pages. */
export interface GlobalShopping {
  query$: BehaviorSubject<string>;
  query: string;
  updateQuery: (query: string) => void;
  featuredTags: FeaturedTagRow[];
  selectedFeaturedTags: FeaturedTagRow[];
  sortInfo: ProductSort | null;
  setSortInfo: (sort: ProductSort | null) => void;
}

const noneSelected: FeaturedTagRow[] = [];

// Needs no default value, because every page is inside the provider.
export const GlobalShoppingContext = createContext(undefined as unknown as GlobalShopping);

export const GlobalShoppingContextProvider = ({ children }: PropsWithChildren) => {
  const header = useGlobalSearchContext();
  const own$ = useStableRef(() => new BehaviorSubject(''));
  // On wide layouts the search field in the header also searches the shop.
  const query$ = useIsMobileLayout() ? own$ : header.query$;
  const [query, updateQuery] = useBehaviorSubject(query$);
  const [sortInfo, setSortInfo] = useState<ProductSort | null>(null);
  const featuredTags = useFeaturedTags();
  const shopping = useMemo(
    (): GlobalShopping => ({
      query$,
      query,
      updateQuery,
      featuredTags,
      selectedFeaturedTags: noneSelected,
      sortInfo,
      setSortInfo,
    }),
    [query$, query, updateQuery, featuredTags, sortInfo],
  );
  return <GlobalShoppingContext value={shopping}>{children}</GlobalShoppingContext>;
};
