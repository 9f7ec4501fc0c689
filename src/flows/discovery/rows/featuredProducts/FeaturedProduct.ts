import type { Listing } from '@/domain/listing/Listing';
import type { ShowRef } from '@/domain/show/ShowRef';

export interface FeaturedProduct {
  listing: Listing;
  storeId?: string;
  /** Where it is sold; only the products of an event have one. */
  associatedShow?: Extract<ShowRef, { type: 'liveShow' | 'upcomingShow' }>;
}
