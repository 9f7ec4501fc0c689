import type { PrivateProfile } from '@/domain/profile/PrivateProfile';
import { userPrivateProfileDoc } from '@/services/profiles/userPrivateProfileDoc';
import { currentUserId } from '@/services/session/currentUserId';

/** Milliseconds in which the setup's page has left the screen. */
const SETUP_GONE = 1000;

/** Runs `open` once the setup has closed, unless another user has signed in by then. */
export const afterRovantaSetup = (sellerId: string, open: () => void) =>
  void setTimeout(() => currentUserId() === sellerId && open(), SETUP_GONE);

/** A seller who has connected anew on a desktop, and needs no setup, has nothing left to do in the app. */
export const clearWaitingForAppSetup = async ({ id, rovanta }: PrivateProfile) => {
  if (rovanta?.waitingForAppSetup)
    await userPrivateProfileDoc(id).update({
      'rovanta.waitingForAppSetup': false,
      'rovanta.appSetupFinished': true,
    });
};
