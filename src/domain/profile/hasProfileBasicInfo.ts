import { kGuestEmailDomain } from './kGuestEmailDomain';
import type { PrivateProfile } from './PrivateProfile';
import type { Profile } from './Profile';

/** A name and an own e-mail address: what nobody can do without. */
export const hasProfileBasicInfo = (
  { firstName, lastName }: Pick<Profile, 'firstName' | 'lastName'>,
  { email }: Pick<PrivateProfile, 'email'>,
) => Boolean(firstName && lastName && email && !email.toLowerCase().endsWith(`@${kGuestEmailDomain}`));
