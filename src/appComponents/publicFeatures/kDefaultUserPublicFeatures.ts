import type { PublicFeatures } from '@/api/models/users';

/** What a seller lets everybody's app show of them. */
export type UserPublicFeatures = PublicFeatures;

export const kDefaultUserPublicFeatures: UserPublicFeatures = {
  cloudRecording: false,
  preferReplaysHiddenInApp: false,
  storeReelPopupOnProfile: true,
  storeReplayPopupOnProfile: true,
};
