import type { SearchApi } from '@/api/resources/SearchApi';
import { replayToAnyShow } from '@/domain/show/AnyShow';
import { apiServerLiveStreamToLiveStream } from '@/services/converters/shows';

export type ReplaySearch = Pick<SearchApi, 'searchApiControllerSearchReplayLiveStreams'>;

/** One page of a seller's recordings, the latest first. */
export const searchSellerReplays = async (
  searchService: ReplaySearch,
  page: { userId: string; pageNo: number; pageSize: number },
) => {
  const response = await searchService.searchApiControllerSearchReplayLiveStreams({
    ...page,
    sortBy: 'createdAt',
  });
  return { response, replays: response.data.rows.map(apiServerLiveStreamToLiveStream).map(replayToAnyShow) };
};
