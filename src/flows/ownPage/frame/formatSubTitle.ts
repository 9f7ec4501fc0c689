import { isSeller } from '@/domain/profile/isSeller';
import type { PrivateProfile } from '@/domain/profile/PrivateProfile';
import type { Profile } from '@/domain/profile/Profile';
import { config } from '@/services/environment';

/** Where others find the user, else the e-mail address that only the user sees. */
export const formatSubTitle = (
  profile: Pick<Profile, 'userType' | 'urlCode' | 'username'> | null | undefined,
  privateProfile: Pick<PrivateProfile, 'email'> | null | undefined,
) => {
  if (!profile) return '';
  const { urlCode, username } = profile;
  const code = isSeller(profile) && urlCode ? urlCode : username && `@${username}`;
  return code ? `${config.url}/${code}`.replace('https://', '') : (privateProfile?.email ?? '');
};
