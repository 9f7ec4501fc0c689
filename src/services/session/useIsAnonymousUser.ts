import { ProfileUserType } from '@/domain/enums/users';
import { useCurrentUserProfile } from './useCurrentUserProfile';

/** By the profile, not by the ID token. */
export const useIsAnonymousUser = () => {
  const profile = useCurrentUserProfile();
  return !profile || profile.userType === ProfileUserType.guest;
};
