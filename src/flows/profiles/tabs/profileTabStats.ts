import type { TabStats } from '@/api/models/stores';
import type { UserPublicFeatures } from '@/appComponents/publicFeatures/kDefaultUserPublicFeatures';
import { featureFlags } from '@/services/publicConfig/featureFlags';

export interface ProfileTabStats extends Partial<TabStats> {
  /** Added by the app, from the store's document: the server's stats don't include it. */
  hasStoreReel?: boolean;
}

/** Used if the request for the stats fails and none are cached: shows every tab. */
export const fallbackTabStats: ProfileTabStats = {
  hasStorefrontListings: true,
  hasClips: true,
  hasReviews: true,
  hasLiveShows: true,
  hasUpcomingShows: true,
  hasLiveRecordings: true,
};

interface TabCircumstances extends Pick<UserPublicFeatures, 'preferReplaysHiddenInApp'> {
  /** This tab is shown even if it is empty. */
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
