import { firstValueFrom } from 'rxjs';
import { docDataWithId } from '@/services/cloud';
import { userPrivateProfileDoc } from '@/services/profiles/userPrivateProfileDoc';
import { userProfileDoc } from '@/services/profiles/userProfileDoc';

export type ProfileValues = Record<
  'username' | 'avatar' | 'firstName' | 'lastName' | 'email' | 'bio',
  string
>;

/** What the profile's form begins with, from both of the user's documents. */
export const readProfileValues = async (uid: string): Promise<ProfileValues> => {
  const [profile, privateProfile] = await Promise.all([
    firstValueFrom(docDataWithId(userProfileDoc(uid))),
    firstValueFrom(docDataWithId(userPrivateProfileDoc(uid))),
  ]);
  return {
    username: profile.username ?? '',
    avatar: profile.avatar ?? '',
    firstName: profile.firstName ?? '',
    lastName: privateProfile.lastName ?? profile.lastName ?? '',
    email: privateProfile.email ?? '',
    bio: profile.bio ?? '',
  };
};
