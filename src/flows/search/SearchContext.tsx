import { createContext, type PropsWithChildren } from 'react';
import { BehaviorSubject } from 'rxjs';
import { useGlobalSearchContext } from '@/appComponents/search/useGlobalSearchContext';
import { useStableRef } from '@/services/observables/useStableRef';

export interface SearchScope {
  /** The page's query. Starts with the text in the header's search field, and is independent from then on. */
  query$: BehaviorSubject<string>;
  /** The layout of the found products. */
  layoutType$: BehaviorSubject<'list' | 'grid'>;
}

export const SearchContext = createContext<SearchScope | null>(null);

export const SearchContextProvider = ({ children }: PropsWithChildren) => {
  const global = useGlobalSearchContext();
  const scope = useStableRef(
    (): SearchScope => ({
      query$: new BehaviorSubject(global.query$.value),
      layoutType$: new BehaviorSubject<'list' | 'grid'>('list'),
    }),
  );
  return <SearchContext value={scope}>{children}</SearchContext>;
};
