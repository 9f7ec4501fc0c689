import { firstValueFrom } from 'rxjs';
import { ProfileUserType } from '@/domain/enums/users';
import { fullDisplayName } from '@/domain/profile/fullDisplayName';
import type { Profile } from '@/domain/profile/Profile';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { currentUserProfile$ } from '@/services/session/currentUserProfile$';
import type { FollowCallbacks } from './useFollowUser';

/** Callbacks that log each follow and unfollow to analytics, then call the given ones. */
export const useAnalyticFollowCallbacks = (scene: string, callbacks: FollowCallbacks = {}) => {
  const record = async (type: 'follow' | 'unfollow', user: Profile) => {
    // Right after a sign-in, the stream has the profile before the component re-renders with it.
    const me = await firstValueFrom(currentUserProfile$);
    if (!me) return;
    AnalyticEvents.default.socialUserFollowedAction({
      type,
      scene,
      targetUserId: user.id,
      targetUserName: fullDisplayName(user),
      targetUserType: 'seller',
      userId: me.id,
      userName: fullDisplayName(me),
      userType: me.userType && me.userType !== ProfileUserType.normal ? 'seller' : 'buyer',
    });
    await callbacks[type]?.(user);
  };
  return {
    follow: usePersistFn((user: Profile) => record('follow', user)),
    unfollow: usePersistFn((user: Profile) => record('unfollow', user)),
  };
};
