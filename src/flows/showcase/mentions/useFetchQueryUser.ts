/*
 * Searches the server for users to mention and turns both kinds of result into suggestions. The
 * audience of the live stream is asked first and the viewer's followers second. A failure of
 * either request rejects the whole call, which suggestMentions catches, keeping its local matches.
 */
import type { AudienceItem, FollowItem } from '@/api/models/search';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { currentUserId } from '@/services/session/currentUserId';
import type { MentionSuggestion, MentionType } from './MentionSuggestion';

/**
 * Only the first page of each search is used, so at most 20 users come back.
 */
const PAGE = { pageNo: 1, pageSize: 10 };

const toSuggestion =
  (mentionType: MentionType) =>
  ({ id, username, firstName, lastName, avatar }: AudienceItem | FollowItem): MentionSuggestion => ({
    userId: id,
    username,
    firstName,
    lastName,
    avatar,
    mentionType,
  });

/** Returns a function that finds users by name: first those who watch the live show, then the viewer's followers. */
export const useFetchQueryUser = () => {
  const { searchService } = useServiceFactory();
  return usePersistFn(async (query: string, liveStreamId?: string): Promise<MentionSuggestion[]> => {
    const userId = currentUserId();
    // Without a live stream the audience is skipped, and without a signed-in user the followers
    // are.
    const audience = liveStreamId
      ? await searchService.searchApiControllerSearchLiveStreamAudiences({ query, liveStreamId, ...PAGE })
      : undefined;
    const followers = userId
      ? await searchService.searchApiControllerSearchProfilesFollowers({ query, userId, ...PAGE })
      : undefined;
    // A watcher without a username gets one made from the names: Ann and Lee give "Ann_Lee".
    const watching = audience?.data.rows.map((row) => ({
      ...row,
      username: row.username || `${row.firstName}_${row.lastName}`,
    }));
    // The viewer is removed from the result. A follower who is also watching appears twice here;
    // suggestMentions keeps the first entry, so the audience label wins.
    return [
      ...(watching ?? []).map(toSuggestion('liveAudience')),
      ...(followers?.data.rows ?? []).map(toSuggestion('followers')),
    ].filter((found) => found.userId !== userId);
  });
};
