import { useTask } from '@/services/async/useTask';
import type { UserProfileParams } from './profileChanges';
import { useUserProfileUpdaterFactory } from './useUserProfileUpdaterFactory';

export const useUserProfileUpdater = (userId: string) => {
  const update = useUserProfileUpdaterFactory();
  return useTask((params: UserProfileParams, current?: UserProfileParams) => update(userId, params, current));
};
