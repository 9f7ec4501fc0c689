import type { Profile } from '@/domain/profile/Profile';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { currentUserId } from '@/services/session/currentUserId';

export const useUnfollowFn = () => {
  const { userService } = useServiceFactory();
  return usePersistFn(async ({ id }: Pick<Profile, 'id'>) => {
    const me = currentUserId();
    if (!me || me === id) return;
    await userService.userApiControllerRemoveFollower({ userId: id, followerId: me });
  });
};
