import { APIErrorWrapper } from '@/api/errors';
import type { Listing } from '@/domain/listing/Listing';
import { nicknameWithInitial } from '@/domain/profile/nicknameWithInitial';
import type { LiveStream } from '@/domain/show/LiveStream';
import { errorMessage } from '@/services/errors/errorMessage';

interface Gift {
  listing: Partial<Listing>;
  quantity: number;
  variantId: string | undefined;
}

/** The properties, about the gift and its show, of all analytics events about a gift's order. */
export const giftFacts = ({ id, title, primary }: LiveStream, { listing, quantity, variantId }: Gift) => ({
  showId: id,
  showTitle: title,
  showUserId: primary.userId,
  showUserName: nicknameWithInitial(primary.profile),
  listingId: listing.id,
  listingName: listing.name,
  listingPrice: listing.price,
  listingQty: quantity,
  variantId,
  variantName: listing.variants?.find((variant) => variant.id === variantId)?.name,
});

export const giftFailure = (error: unknown) => ({
  errorCode: error instanceof APIErrorWrapper ? error.status : undefined,
  errorDetail: errorMessage(error),
});
