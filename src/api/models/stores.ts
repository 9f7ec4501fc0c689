import type { ShippingMode } from '@/api/enums/shippingMethods';
import type { PatchStoreV2RequestUpdateMaskEnum } from '@/api/enums/updateMasks';
import type { StoreType } from '@/api/enums/users';
import type { PickupAddress } from './records';

export interface PatchStoreV2Request {
  updateMask: PatchStoreV2RequestUpdateMaskEnum[];
  name?: string | null;
  bio?: string | null;
  announcement?: string | null;
  evergreenVideo?: string | null;
  shortDescription?: string | null;
  sellerPasscode?: string | null;
  secondOfShippingLabelGeneration?: number | null;
  shippingFee?: number | null;
  adjustedKestrixShippingFee?: number | null;
  defaultCoverImage?: string | null;
  tags?: string[] | null;
  badges?: unknown;
  salesTaxRate?: number | null;
  storeType?: StoreType | null;
}
export interface StoreShippingMode {
  shippingMode: ShippingMode[];
  defaultPickupAddress?: PickupAddress & { id: string };
}
/** Which tabs of a seller's profile have something to show. */
export interface TabStats {
  hasStorefrontListings: boolean;
  hasClips: boolean;
  hasReviews: boolean;
  hasLiveShows: boolean;
  hasUpcomingShows: boolean;
  hasLiveRecordings: boolean;
}
/** The show in which the badge was given. Empty if it was given outside a show. */
export type AssignBadgeRequest =
  | { sourceType: 'liveStream'; liveStreamId: string }
  | { sourceType: 'upcomingShow'; upcomingShowId: string }
  | Record<string, never>;
