import type { ShareAsset } from '@/domain/sharing/ShareAsset';
import type { SharingTarget } from '@/domain/sharing/SharingTarget';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';

export interface ShareParams {
  target: SharingTarget;
  asset?: ShareAsset;
  /** The show runs in a foreign page's frame. */
  isEmbedded?: boolean;
  /** The opener's own word for the sheet's view; true means that it has told all. */
  onPageViewed?: (events: AnalyticEvents) => unknown;
}
