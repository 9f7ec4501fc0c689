import type { ProfileNames } from './Profile';

export const fullDisplayName = (profile: ProfileNames | null | undefined) =>
  profile ? [profile.firstName, profile.lastName].filter(Boolean).join(' ') : 'Kvr User';
