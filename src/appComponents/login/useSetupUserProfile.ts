import { useTask } from '@/services/async/useTask';
import { useSetupUserProfileFactory } from './useSetupUserProfileFactory';

type Setup = ReturnType<typeof useSetupUserProfileFactory>;

export const useSetupUserProfile = (userId: string) => {
  const setup = useSetupUserProfileFactory();
  return useTask((params: Parameters<Setup>[1]) => setup(userId, params));
};
