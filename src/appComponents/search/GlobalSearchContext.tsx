import { createContext, type PropsWithChildren } from 'react';
import { BehaviorSubject } from 'rxjs';
import { useStableRef } from '@/services/observables/useStableRef';

/** The portal host to the right of the header's search field, where the current page can render a control. */
export const SEARCH_BAR_COMPLEMENT = 'main-header-search-bar-complement';

/** A page that handles the searches from the header's search field. */
export interface SearchClient {
  search(): void;
}
export interface GlobalSearch {
  query$: BehaviorSubject<string>;
  client$: BehaviorSubject<SearchClient | null>;
}

// No default value: every page is rendered inside the provider.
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
