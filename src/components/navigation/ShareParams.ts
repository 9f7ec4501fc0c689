import type { ShareAsset } from '@/domain/sharing/ShareAsset';
import type { SharingTarget } from '@/domain/sharing/SharingTarget';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';

export interface ShareParams {
  target: SharingTarget;
  asset?: ShareAsset;
  /** Whether the show runs in a frame on another website. */
  isEmbedded?: boolean;
  /** Lets the opener log its own page-view event. Return true to suppress the default one. */
  onPageViewed?: (events: AnalyticEvents) => unknown;
}
