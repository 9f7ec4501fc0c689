import type { GiveawayCriteria } from '@/api/enums/shows';
import type { ShowReference } from '@/api/models/discovery';
import type { Timestamp } from '@/domain/basics/Timestamp';
import type { GiveawayItemStatus } from '@/domain/enums/giveaways';
import type { Listing } from '@/domain/listing/Listing';
import type { Profile } from '@/domain/profile/Profile';

/** One listing that a host gives to one of the viewers who enter. */
export interface GiveawayItem {
  id: string;
  status: GiveawayItemStatus;
  /** Where one of these three is missing, pages show the listing's own. */
  title?: string;
  description?: string;
  coverImages?: string[];
  /** A copy of the listing, made when the giveaway began. */
  listing: Listing;
  listingId: string;
  variantId?: string;
  quantity: number;
  /** What a viewer must do before entering. */
  criteria?: GiveawayCriteria[] | null;
  sellerId: string;
  seller: Profile;
  totalEntrants: number;
  source: ShowReference;
  createdAt: Timestamp;
}
