import type { TabStats } from '@/api/models/stores';
import type { UserPublicFeatures } from '@/appComponents/publicFeatures/kDefaultUserPublicFeatures';
import { featureFlags } from '@/services/publicConfig/featureFlags';

export interface ProfileTabStats extends Partial<TabStats> {
  /** From the store's own document. */
  hasStoreReel?: boolean;
}

/** Where the server can't tell, every tab is worth a look. */
export const fallbackTabStats: ProfileTabStats = {
  hasStorefrontListings: true,
  hasClips: true,
  hasReviews: true,
  hasLiveShows: true,
  hasUpcomingShows: true,
  hasLiveRecordings: true,
};

interface TabCircumstances extends Pick<UserPublicFeatures, 'preferReplaysHiddenInApp'> {
  /** Always there, even without anything in it. */
  initialTab?: string;
}

/** Which of a seller's tabs have something to show. */
export const filledSellerTabs = (
  stats: ProfileTabStats,
  { preferReplaysHiddenInApp, initialTab }: TabCircumstances,
) => {
  const { hasClips, hasReviews, hasLiveShows, hasUpcomingShows, hasStoreReel } = stats;
  const hasVideos = hasClips || hasReviews;
  const hasShows = hasLiveShows || hasUpcomingShows || (stats.hasLiveRecordings && !preferReplaysHiddenInApp);
  const isReelAClip = featureFlags.includeStoreReelInClipsTabOfProfile;
  const filled = {
    Main: stats.hasStorefrontListings,
    Feeds: hasVideos || hasShows,
    Clips: hasVideos || (isReelAClip && hasStoreReel),
    Shows: hasShows || (!isReelAClip && hasStoreReel),
  };
  return (['Main', 'Feeds', 'Clips', 'Shows'] as const).filter((tab) => filled[tab] || tab === initialTab);
};
