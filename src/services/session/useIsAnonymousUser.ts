import { ProfileUserType } from '@/domain/enums/users';
import { useCurrentUserProfile } from './useCurrentUserProfile';

/** Decides by the profile. `useIsCurrentUserAnonymous` decides by the ID token. */
export const useIsAnonymousUser = () => {
  const profile = useCurrentUserProfile();
  return !profile || profile.userType === ProfileUserType.guest;
};
