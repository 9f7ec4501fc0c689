import type { ProfileNames } from './Profile';

/** The user's own name, even if they have a store. */
export const getProfileNickname = ({ firstName, lastName }: ProfileNames) =>
  [firstName, lastName].filter(Boolean).join(' ');
