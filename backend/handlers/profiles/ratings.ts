import { badRequest, refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import type { Listing } from '@/domain/listing/Listing';
import { Timestamp } from '@/wire/values';

export const ratingHandlers: Handlers = {
  storeListingApiControllerCreateStoreListingRating: ({ params, me, market: { documents } }) => {
    const { storeId, listingId, storeListingRatingRequest } = params;
    const { uid, claims } = requireUser(me);
    if (claims.isGuest) refuse('PERMISSION_DENIED', 'Please sign in first.');
    const { score } = storeListingRatingRequest;
    if (![1, 2, 3, 4, 5].includes(score))
      refuse('INVALID_ARGUMENT', 'A rating has one to five stars.', badRequest('score'));
    const listing = `stores/${storeId}/listings/${listingId}`;
    const { rating }: Partial<Listing> =
      documents.get(listing) ?? refuse('NOT_FOUND', 'This listing does not exist.');
    if (documents.has(`${listing}/ratings/${uid}`))
      refuse('ALREADY_EXISTS', 'You have already rated this product.');
    documents.set(`${listing}/ratings/${uid}`, { score, createdAt: Timestamp.now() });

    const details = { ...rating?.details, [score]: (rating?.details?.[score] ?? 0) + 1 };
    for (const path of [listing, `stores/${storeId}/publicListings/${listingId}`])
      if (documents.has(path)) documents.update(path, { rating: { details } });
  },
};
