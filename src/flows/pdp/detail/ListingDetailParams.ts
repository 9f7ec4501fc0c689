import type { Listing } from '@/domain/listing/Listing';
import type { OrderSource } from '@/domain/order/OrderSource';
import type { Profile } from '@/domain/profile/Profile';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';

export interface ListingDetailParams {
  listing: Listing;
  /** The viewer for whom the listing is bought. */
  giftReceiver?: Profile;
  source?: OrderSource;
  showSellerInfo?: boolean;
  /** Lets the opener log its own page-view event. */
  onPageViewed?: (events: AnalyticEvents) => void;
}
