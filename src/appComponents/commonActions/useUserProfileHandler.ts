import type { Profile } from '@/domain/profile/Profile';
import { usePersistFn } from '@/services/async/usePersistFn';
import { type UserProfileHandlerOptions, useUserProfileHandlerFactory } from './useUserProfileHandlerFactory';

interface OneProfileHandlerOptions extends UserProfileHandlerOptions {
  profile: Profile | null | undefined;
}

export const useUserProfileHandler = ({ profile, ...options }: OneProfileHandlerOptions) => {
  const open = useUserProfileHandlerFactory(options);
  return { onPress: usePersistFn(() => open(profile)) };
};
