import { firstValueFrom } from 'rxjs';
import { ProfileUserType } from '@/domain/enums/users';
import { fullDisplayName } from '@/domain/profile/fullDisplayName';
import type { Profile } from '@/domain/profile/Profile';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { currentUserProfile$ } from '@/services/session/currentUserProfile$';
import type { FollowCallbacks } from './useFollowUser';

/** Counts follows by where they happen, then calls the given callbacks. */
export const useAnalyticFollowCallbacks = (scene: string, callbacks: FollowCallbacks = {}) => {
  const record = async (type: 'follow' | 'unfollow', user: Profile) => {
    // Whoever has just signed in is known here sooner than to the component.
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
