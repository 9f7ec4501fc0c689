import type { Timestamp } from '@/domain/basics/Timestamp';
import type { Listing } from '@/domain/listing/Listing';
import type { Profile } from '@/domain/profile/Profile';
import type { LiveStream } from '@/domain/show/LiveStream';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';

/** Friends who browse shows together. */
export interface SharePlaySession {
  userIds: string[];
  /** False once the session has been ended. */
  available: boolean;
  creatorId: string;
  creator: Profile;
  createdAt: Timestamp;
  updatedAt: Timestamp;
}

/** A copy of the show as it was when the member opened it. */
export type SharePlayWatching =
  | { type: 'liveShow'; liveStream: LiveStream; liveStreamId: string }
  | { type: 'upcoming'; upcomingShow: UpcomingShow; upcomingShowId: string };

/** What one member is watching. The document's id is the member's user id. */
export interface SharePlayViewing {
  userId: string;
  user: Profile;
  watching?: SharePlayWatching;
  /**
   * Whether the member has invited the others to the same show, at `updatedAt`. Meant as "waving": stored data has this
   * misspelling.
   */
  waiving: boolean;
  createdAt: Timestamp;
  updatedAt: Timestamp;
}

export interface GroupWishlistItem {
  userId: string;
  user: Profile;
  listing: Listing;
  listingId: string;
  linkUrl: string;
  createdAt: Timestamp;
}

export const profileOfMember = ({ user, userId }: Pick<SharePlayViewing, 'user' | 'userId'>): Profile => ({
  ...user,
  id: userId,
});
