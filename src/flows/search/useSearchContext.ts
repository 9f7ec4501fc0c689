import { use } from 'react';
import { SearchContext, type SearchScope } from './SearchContext';

/** For what stands inside the search page. */
export const useSearchContext = () => use(SearchContext) as SearchScope;
