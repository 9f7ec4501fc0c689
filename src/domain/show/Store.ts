import type { Timestamp } from '@/domain/basics/Timestamp';
import type { StoreType } from '@/domain/enums/users';
import type { Profile } from '@/domain/profile/Profile';
import type { LiveStream } from './LiveStream';
import type { UpcomingShow } from './UpcomingShow';

/** A seller's store, under the seller's own id: `stores/{id}`. */
export interface Store {
  id: string;
  name: string;
  /** A copy of the seller's profile. */
  profile: Profile;
  storeType?: StoreType;
  bio?: string;
  announcement?: string;
  tags?: string[];
  /** The code that new users enter to say which seller invited them. */
  sellerPasscode?: string;
  defaultCoverImage?: string;
  /** The store reel. */
  evergreenVideo?: { videoURL?: string; previewImageURL?: string };
  /** The seller's own shipping fee for each order; if missing, the marketplace provides the shipping labels. */
  shippingFee?: number | null;
  /** The marketplace's shipping fee for this seller, in place of its default fee. */
  adjustedKestrixShippingFee?: number | null;
  /** Copies of the seller's current live stream and next announced show. */
  liveStreamId?: string;
  liveStream?: LiveStream;
  upcomingShowId?: string;
  upcomingShow?: UpcomingShow;
  lastLiveStreamDate?: Timestamp;
  createdAt?: Timestamp;
}
