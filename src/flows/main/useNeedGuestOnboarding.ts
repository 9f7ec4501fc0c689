import { ProfileUserType } from '@/domain/enums/users';
import { hasProfileAvatar } from '@/domain/profile/hasProfileAvatar';
import { isUsernameChosen } from '@/domain/profile/isUsernameChosen';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';

/** Whether the signed-in user has neither chosen a username nor set an avatar yet. */
export const useNeedGuestOnboarding = () => {
  const uid = useCurrentUserId();
  const profile = useCurrentUserProfile();
  return (
    !!uid &&
    profile?.userType === ProfileUserType.normal &&
    !isUsernameChosen(profile.username) &&
    !hasProfileAvatar(profile)
  );
};
