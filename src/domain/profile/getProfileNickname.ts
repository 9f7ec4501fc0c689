import type { ProfileNames } from './Profile';

/** The person's own name, also of somebody who has a store. */
export const getProfileNickname = ({ firstName, lastName }: ProfileNames) =>
  [firstName, lastName].filter(Boolean).join(' ');
