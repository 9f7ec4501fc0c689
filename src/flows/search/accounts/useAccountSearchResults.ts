import type { Profile } from '@/domain/profile/Profile';
import { useSearchResults } from '@/flows/search/page/useSearchResults';
import { useSearchContext } from '@/flows/search/useSearchContext';
import { accountItemToProfile } from '@/services/converters/profiles';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

export const accountSearchResultItemKeyExtractor = ({ id }: Pick<Profile, 'id'>) => id;

/** The sellers who match the page's query. */
export const useAccountSearchResults = () => {
  const { searchService } = useServiceFactory();
  const { query$ } = useSearchContext();
  return useSearchResults({
    limit: 10,
    query$,
    keyExtractor: accountSearchResultItemKeyExtractor,
    search: async ({ keyword, pageNo, limit }) => {
      if (!keyword) return { data: [], total: 0 };
      const { data, total } = await searchService.searchApiControllerSearchAccounts({
        pageNo,
        pageSize: limit,
        query: keyword,
        isSeller: true,
      });
      return { data: data.rows.map((account) => accountItemToProfile(account) as Profile), total };
    },
  });
};
