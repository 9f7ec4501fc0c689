import { isSeller } from '@/domain/profile/isSeller';
import type { PrivateProfile } from '@/domain/profile/PrivateProfile';
import type { Profile } from '@/domain/profile/Profile';
import { config } from '@/services/environment';

/** The URL of the user's public profile, or else the e-mail address, which only the user sees. */
export const formatSubTitle = (
  profile: Pick<Profile, 'userType' | 'urlCode' | 'username'> | null | undefined,
  privateProfile: Pick<PrivateProfile, 'email'> | null | undefined,
) => {
  if (!profile) return '';
  const { urlCode, username } = profile;
  const code = isSeller(profile) && urlCode ? urlCode : username && `@${username}`;
  return code ? `${config.url}/${code}`.replace('https://', '') : (privateProfile?.email ?? '');
};
