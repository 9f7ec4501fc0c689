import type { Profile } from '@/domain/profile/Profile';
import { userProfileDoc } from '@/services/profiles/userProfileDoc';

/** Somebody's profile as it is now. */
export const readProfile = async (uid: string): Promise<Profile> => ({
  ...(await userProfileDoc(uid).get()).data(),
  id: uid,
});
