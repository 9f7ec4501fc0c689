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
  /** The opener's own word for the page's view. */
  onPageViewed?: (events: AnalyticEvents) => void;
}
