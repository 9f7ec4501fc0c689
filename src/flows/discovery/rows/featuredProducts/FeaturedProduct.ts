import type { Listing } from '@/domain/listing/Listing';
import type { ShowRef } from '@/domain/show/ShowRef';

export interface FeaturedProduct {
  listing: Listing;
  storeId?: string;
  /** The show that sells the product; only set for an event's products. */
  associatedShow?: Extract<ShowRef, { type: 'liveShow' | 'upcomingShow' }>;
}
