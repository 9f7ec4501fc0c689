import type { Listing } from '@/domain/listing/Listing';
import { maxAvailableQuantity } from '@/domain/listing/listingStock';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';

interface Circumstances {
  show: CurrentShow;
  listing: Listing;
  /** Whether the show no longer sells the listing. */
  isWithdrawn: boolean;
  selectedVariantId: string | undefined;
  uid: string | null | undefined;
}

const hostOf = (show: CurrentShow | undefined) =>
  show?.type === 'liveShow' ? show.liveStream.primary.userId : undefined;

/** What this user can do with a listing in this show. */
export const listingSale = ({ show, listing, isWithdrawn, selectedVariantId, uid }: Circumstances) => {
  const storefront = show.type === 'seller' ? show : undefined;
  const isOwnStorefront = Boolean(uid && storefront?.seller.id === uid);
  const isHost =
    Boolean(uid && hostOf(show) === uid) || (isOwnStorefront && hostOf(storefront?.sourceShow) === uid);
  const isNotForSale = isWithdrawn || Boolean(listing.nonPurchasable);
  const stock = maxAvailableQuantity(listing, selectedVariantId);
  const isUnavailable = isNotForSale || (stock !== undefined && stock <= 0);
  const isGiftAllowed =
    !isUnavailable &&
    (show.type === 'liveShow' || (isOwnStorefront && isHost && storefront?.scene === 'inventory'));
  return { isHost, isNotForSale, isUnavailable, isGiftAllowed, isShowOver: !showInfo(show).isActive };
};
