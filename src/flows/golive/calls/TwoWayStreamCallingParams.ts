import type { Profile } from '@/domain/profile/Profile';

export type TwoWayStreamCallingParams =
  | { type: 'single'; user: Profile }
  /** `users` are called in this order. There is at least one. */
  | { type: 'randomCall'; users: Profile[] };
