import { ShowItemShowTypeEnum } from '@/api/enums/shows';
import type { ShowRow } from '@/api/models/search';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { useSearchResults } from '@/flows/search/page/useSearchResults';
import { useSearchContext } from '@/flows/search/useSearchContext';
import { liveStreamItemConverted, upcomingShowItemConverted } from '@/services/converters/searchResults';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import type { FoundShow } from './ShowCell';

/** Returns an empty array for anything but a live or upcoming show, as it could not be opened. */
export const showItemToShowResult = ({ showType, liveStream, upcomingShow }: ShowRow): FoundShow[] => {
  if (showType === ShowItemShowTypeEnum.LiveStream && liveStream)
    return [CurrentShow.LiveShow.create(liveStreamItemConverted(liveStream))];
  if (showType === ShowItemShowTypeEnum.UpcomingShow && upcomingShow)
    return [CurrentShow.UpcomingShow.create(upcomingShowItemConverted(upcomingShow))];
  return [];
};

export const showSearchResultItemKeyExtractor = (show: CurrentShow) => showInfo(show).identifier;

export const useShowSearchResults = () => {
  const { searchService } = useServiceFactory();
  const { query$ } = useSearchContext();
  return useSearchResults({
    limit: 10,
    query$,
    keyExtractor: showSearchResultItemKeyExtractor,
    search: async ({ keyword, pageNo, limit }) => {
      const { data, total } = await searchService.searchApiControllerSearchShows({
        pageNo,
        pageSize: limit,
        query: keyword,
      });
      return { data: data.rows.flatMap(showItemToShowResult), total };
    },
  });
};
