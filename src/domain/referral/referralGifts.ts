import type { LinkType } from '@/api/enums/links';
import type { Timestamp } from '@/domain/basics/Timestamp';
import type { Listing } from '@/domain/listing/Listing';
import { totalQuantity } from '@/domain/listing/listingStock';
import type { Profile } from '@/domain/profile/Profile';
import type { Store } from '@/domain/show/Store';

/** `links/{code}`: a share link with a gift. */
export interface ReferralGiftingLink {
  id: string;
  type: LinkType;
  /** The sender. */
  profile?: Profile;
}

/** `referralGifts/{id}`: one entry of the catalogue of free gifts. */
export interface ReferralGift {
  id: string;
  storeId: string;
  store?: Store;
  listingId: string;
  listing: Listing;
  active: boolean;
  givenTimes: number;
  sortedAt: Timestamp;
  createdAt: Timestamp;
  updatedAt: Timestamp;
}

/** `sentReferralGifts/{id}`: a gift that one newcomer has been given. */
export interface SentReferralGift extends Pick<ReferralGift, 'id' | 'storeId' | 'listingId' | 'listing'> {
  receiverId: string;
  /** True once the gift has been claimed. */
  received: boolean;
  expiredAt: Timestamp;
  referralGiftId: string;
  variantId?: string | null;
  referralGiftingLink: { userId: string; profile: Profile };
}

export const isSelectableGift = (gift: Pick<ReferralGift, 'active' | 'listing'> | undefined) =>
  gift?.active === true && (totalQuantity(gift.listing) ?? 0) > 0;

/** The gifts that have not been claimed, including expired ones. The latest expiry comes first. */
export const unclaimedGifts = <Gift extends Pick<SentReferralGift, 'received' | 'expiredAt'>>(
  gifts: Gift[],
) =>
  gifts
    .filter(({ received }) => received !== true)
    .sort((a, b) => a.expiredAt.toMillis() - b.expiredAt.toMillis())
    .reverse();

export const referrerOf = ({ referralGiftingLink: { profile, userId } }: SentReferralGift): Profile => ({
  ...profile,
  id: userId,
});
