import { createContext, type PropsWithChildren } from 'react';
import { BehaviorSubject } from 'rxjs';
import { useStableRef } from '@/services/observables/useStableRef';

/** Where the page in front may put a control of its own, right of the search field. */
export const SEARCH_BAR_COMPLEMENT = 'main-header-search-bar-complement';

/** A page that answers the header's search field itself. */
export interface SearchClient {
  search(): void;
}
export interface GlobalSearch {
  query$: BehaviorSubject<string>;
  client$: BehaviorSubject<SearchClient | null>;
}

// Every page stands inside the provider.
export const GlobalSearchContext = createContext(undefined as unknown as GlobalSearch);

export const GlobalSearchContextProvider = ({ children }: PropsWithChildren) => {
  const search = useStableRef(
    (): GlobalSearch => ({
      query$: new BehaviorSubject(''),
      client$: new BehaviorSubject<SearchClient | null>(null),
    }),
  );
  return <GlobalSearchContext value={search}>{children}</GlobalSearchContext>;
};
