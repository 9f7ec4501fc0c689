import type { CreateUserParamsV2 } from '@/api/models/users';
import { kPrivateEmailPlaceholder } from '@/domain/constants';
import type { Profile } from '@/domain/profile/Profile';
import { usePersistFn } from '@/services/async/usePersistFn';
import { userPrivateProfileDoc } from '@/services/profiles/userPrivateProfileDoc';
import { userProfileDoc } from '@/services/profiles/userProfileDoc';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import type { UserProfileParams } from './profileChanges';
import { useUserProfileUpdaterFactory } from './useUserProfileUpdaterFactory';

/** Returns a function that creates a new user's profile, or updates the existing one. */
export const useSetupUserProfileFactory = () => {
  const { userService } = useServiceFactory();
  const update = useUserProfileUpdaterFactory();
  return usePersistFn(
    async (userId: string, params: CreateUserParamsV2 & UserProfileParams, existing?: Profile) => {
      const privateProfile = await userPrivateProfileDoc(userId).get({ source: 'server' });
      const profile = existing ?? (await userProfileDoc(userId).get({ source: 'server' })).data();
      if (!profile) {
        const createUserParamsV2 = {
          username: params.username?.trim(),
          firstName: params.firstName?.trim(),
          lastName: params.lastName?.trim(),
          email: params.email?.trim(),
        };
        await userService.userApiControllerCreateUserV2({ userId, createUserParamsV2 });
        return;
      }
      const { username, firstName, lastName, avatar, bio } = profile;
      const email = privateProfile.data()?.email || kPrivateEmailPlaceholder;
      await update(userId, params, { username, firstName, lastName, avatar, bio, email });
    },
  );
};
