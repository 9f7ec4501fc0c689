import { kGuestEmailDomain } from './kGuestEmailDomain';
import type { PrivateProfile } from './PrivateProfile';
import type { Profile } from './Profile';

/** Whether the user has a name and a real e-mail address. A guest's address can be made up. */
export const hasProfileBasicInfo = (
  { firstName, lastName }: Pick<Profile, 'firstName' | 'lastName'>,
  { email }: Pick<PrivateProfile, 'email'>,
) => Boolean(firstName && lastName && email && !email.toLowerCase().endsWith(`@${kGuestEmailDomain}`));
