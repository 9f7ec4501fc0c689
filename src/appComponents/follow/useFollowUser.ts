import { followingDoc } from '@/appComponents/commonActions/followingDoc';
import { isFollowing$ } from '@/appComponents/commonActions/isFollowing$';
import { useCommonAPI } from '@/appComponents/commonActions/useCommonAPI';
import { usePresentLogin } from '@/appComponents/login/usePresentLogin';
import { useForSeller } from '@/appComponents/notifications/useForSeller';
import { useNotificationModal } from '@/appComponents/notifications/useNotificationModal';
import type { Profile } from '@/domain/profile/Profile';
import { untilEmitted } from '@/services/async/untilEmitted';
import { usePersistFn } from '@/services/async/usePersistFn';
import { currentUserId } from '@/services/session/currentUserId';

export interface FollowCallbacks {
  follow?: (user: Profile) => unknown;
  unfollow?: (user: Profile) => unknown;
}

const isFollowedAlready = async (uid: string) => {
  const me = currentUserId();
  return !me || me === uid || (await followingDoc(me, uid).get()).exists;
};

/** Waits for the document, which arrives shortly after the response: the button would briefly switch back otherwise. */
const hasTurned = (uid: string, isFollowing: boolean) =>
  uid === currentUserId() || untilEmitted(isFollowing$(uid), (current) => current === isFollowing);

/** Whether the signed-in user follows `user`, and the function that toggles it. */
export const useFollowUser = (user: Profile, callbacks: FollowCallbacks = {}) => {
  const { useIsFollowing, useFollowFn, useUnfollowFn } = useCommonAPI();
  const isFollowing = useIsFollowing(user.id);
  const follow = useFollowFn();
  const unfollow = useUnfollowFn();
  const presentLogin = usePresentLogin();
  const askToNotify = useNotificationModal(useForSeller(user));

  const onToggleFollow = usePersistFn(async () => {
    if (!currentUserId()) {
      await presentLogin();
      // The button said "Follow", so don't unfollow if the user turns out to follow already.
      if (await isFollowedAlready(user.id)) return;
    } else if (isFollowing) {
      await unfollow(user);
      await callbacks.unfollow?.(user);
      await hasTurned(user.id, false);
      return;
    }
    await follow(user);
    await callbacks.follow?.(user);
    await Promise.all([askToNotify(), hasTurned(user.id, true)]);
  });
  return { isFollowing, onToggleFollow };
};
