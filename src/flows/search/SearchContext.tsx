import { createContext, type PropsWithChildren } from 'react';
import { BehaviorSubject } from 'rxjs';
import { useGlobalSearchContext } from '@/appComponents/search/useGlobalSearchContext';
import { useStableRef } from '@/services/observables/useStableRef';

export interface SearchScope {
  /** What the page searches for: at first what the header's field says, from then on its own. */
  query$: BehaviorSubject<string>;
  /** How the found products stand. */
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
