import type { PrivateProfile } from '@/domain/profile/PrivateProfile';
import { userPrivateProfileDoc } from '@/services/profiles/userPrivateProfileDoc';

/** A seller who has connected anew on a desktop, and needs no setup, has nothing left to do in the app. */
export const clearWaitingForAppSetup = async ({ id, rovanta }: PrivateProfile) => {
  if (rovanta?.waitingForAppSetup)
    await userPrivateProfileDoc(id).update({
      'rovanta.waitingForAppSetup': false,
      'rovanta.appSetupFinished': true,
    });
};
