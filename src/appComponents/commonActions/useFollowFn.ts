import type { CreateFollowerDto } from '@/api/models/users';
import { useSafeCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import type { Profile } from '@/domain/profile/Profile';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { changeOnce } from '@/services/rest/changeOnce';
import { currentUserId } from '@/services/session/currentUserId';
import { followingDoc } from './followingDoc';

/** The live or upcoming show from which the user was followed, if any. */
const sourceOf = (show: CurrentShow | undefined): CreateFollowerDto['source'] => {
  const liveStreamId = show && showInfo(show).activeLiveStreamId;
  if (liveStreamId) return { type: 'LIVE_STREAM', liveStreamId };
  if (show?.type === 'upcomingShow') return { type: 'UPCOMING_SHOW', upcomingShowId: show.upcomingShow.id };
  return undefined;
};

/**
 * Returns a function that follows a user; following twice is harmless. `useIsFollowing` changes once the server has
 * written the document.
 */
export const useFollowFn = () => {
  const { userService } = useServiceFactory();
  const show = useSafeCurrentShow();
  return usePersistFn(async ({ id }: Pick<Profile, 'id'>) => {
    const me = currentUserId();
    if (!me || me === id) return;
    const createFollowerDto = { source: sourceOf(show) };
    await changeOnce(
      followingDoc(me, id),
      () => true,
      () => userService.userApiControllerCreateFollower({ userId: id, createFollowerDto }),
    );
  });
};
