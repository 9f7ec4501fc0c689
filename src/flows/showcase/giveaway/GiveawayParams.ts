import type { Listing } from '@/domain/listing/Listing';
import type { GiveawayShowRef } from '@/services/giveaways/GiveawayServiceHelper';

/** One of the current show's giveaways. */
export interface GiveawayParams {
  giveawayId: string;
}

/** The store and the show of a new giveaway. */
export interface CreationParams {
  storeId: string;
  showRef: GiveawayShowRef;
}

export interface PrizeParams {
  listing: Listing;
  variantId?: string;
}
