import type { PublicFeatures } from '@/api/models/users';

/** A seller's settings for what the app shows on their pages to everybody. */
export type UserPublicFeatures = PublicFeatures;

export const kDefaultUserPublicFeatures: UserPublicFeatures = {
  cloudRecording: false,
  preferReplaysHiddenInApp: false,
  storeReelPopupOnProfile: true,
  storeReplayPopupOnProfile: true,
};
