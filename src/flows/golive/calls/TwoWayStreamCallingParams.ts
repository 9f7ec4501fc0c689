import type { Profile } from '@/domain/profile/Profile';

export type TwoWayStreamCallingParams =
  | { type: 'single'; user: Profile }
  /** Tried in this order; at least one. */
  | { type: 'randomCall'; users: Profile[] };
