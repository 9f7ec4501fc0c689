import type { Profile } from '@/domain/profile/Profile';
import { userProfileDoc } from '@/services/profiles/userProfileDoc';

/** Fetches a user's current profile; the one stored with a comment may be out of date. */
export const readProfile = async (uid: string): Promise<Profile> => ({
  ...(await userProfileDoc(uid).get()).data(),
  id: uid,
});
