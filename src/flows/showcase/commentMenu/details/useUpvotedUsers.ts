import { useCallback } from 'react';
import { useFetch } from '@/services/async/useFetch';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

export interface Upvoter {
  id: string;
  username?: string;
  avatar?: string;
  firstName?: string;
  lastName?: string;
}
export type UpvotableShowType = 'liveShow' | 'upcomingShow';

export const useUpvotedUsers = (
  streamId: string,
  commentId: string,
  limit = 32,
  showType: UpvotableShowType = 'liveShow',
) => {
  const { livestreamsService, upcomingShowService } = useServiceFactory();
  const load = useCallback(async () => {
    const { total, upvoters } = await (showType === 'liveShow'
      ? livestreamsService.liveStreamApiControllerGetCommentUpvoters({
          liveStreamId: streamId,
          commentId,
          limit,
        })
      : upcomingShowService.upcomingShowApiControllerGetCommentUpvoters({
          upcomingShowId: streamId,
          commentId,
          limit,
        }));
    const users = upvoters.map(
      ({ userId, username, avatar, firstName, lastNameInitial }): Upvoter => ({
        id: userId,
        username,
        avatar,
        firstName,
        lastName: lastNameInitial,
      }),
    );
    return { total, upvoters: users };
  }, [livestreamsService, upcomingShowService, streamId, commentId, limit, showType]);
  return useFetch(load);
};
