import { use } from 'react';
import { SearchContext, type SearchScope } from './SearchContext';

/** Only for components inside the search page: there is no provider elsewhere. */
export const useSearchContext = () => use(SearchContext) as SearchScope;
