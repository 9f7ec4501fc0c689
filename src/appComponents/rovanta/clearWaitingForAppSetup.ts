import type { PrivateProfile } from '@/domain/profile/PrivateProfile';
import { userPrivateProfileDoc } from '@/services/profiles/userPrivateProfileDoc';

/** Marks the setup in the app as finished, for a seller who has reconnected on a desktop and doesn't need it. */
export const clearWaitingForAppSetup = async ({ id, rovanta }: PrivateProfile) => {
  if (rovanta?.waitingForAppSetup)
    await userPrivateProfileDoc(id).update({
      'rovanta.waitingForAppSetup': false,
      'rovanta.appSetupFinished': true,
    });
};
