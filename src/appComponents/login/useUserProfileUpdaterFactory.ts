import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { profileChanges, type UserProfileParams } from './profileChanges';

/** Saves what a user has changed in their profile. Without a change nothing is sent. */
export const useUserProfileUpdaterFactory = () => {
  const { userService } = useServiceFactory();
  return usePersistFn(async (userId: string, params: UserProfileParams, current?: UserProfileParams) => {
    const updateUserParamsV2 = profileChanges(params, current);
    const { updateMask } = updateUserParamsV2;
    if (!updateMask.length) return;
    if (updateMask.includes('username')) AnalyticEvents.default.userProfileUsernameUpdated();
    if (updateMask.includes('bio')) AnalyticEvents.default.userProfileBioUpdated();
    AnalyticEvents.default.userSettingsProfileInfoUpdateSaved();
    await userService.userApiControllerUpdateUserV2({ userId, updateUserParamsV2 });
  });
};
