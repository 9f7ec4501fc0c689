import type { ProfileNames } from './Profile';

export const profileDisplayTextForAvatarFallback = (profile: ProfileNames | null | undefined) =>
  [profile?.firstName, profile?.lastName].map((name) => name?.charAt(0) ?? '').join('');
