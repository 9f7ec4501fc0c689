import type { Profile } from './Profile';

export const isProfileValid = (profile: Profile | null | undefined) =>
  Boolean(profile?.firstName && profile.lastName && profile.avatar);
