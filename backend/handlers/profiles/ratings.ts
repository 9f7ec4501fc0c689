import { listingCopies } from '@backend/handlers/stores/listingCopies';
import { badRequest, refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import { Timestamp } from '@/wire/values';

export const ratingHandlers: Handlers = {
  storeListingApiControllerCreateStoreListingRating: ({ params, me, market: { documents } }) => {
    const { storeId, listingId, storeListingRatingRequest } = params;
    const { uid, claims } = requireUser(me);
    if (claims.isGuest) refuse('PERMISSION_DENIED', 'Please sign in first.');
    const { score } = storeListingRatingRequest;
    if (![1, 2, 3, 4, 5].includes(score))
      refuse('INVALID_ARGUMENT', 'A rating has one to five stars.', badRequest('score'));
    const copies = listingCopies(documents, storeId, listingId);
    const { rating } = copies[0]?.listing ?? refuse('NOT_FOUND', 'This listing does not exist.');
    const ownRating = `stores/${storeId}/listings/${listingId}/ratings/${uid}`;
    if (documents.has(ownRating)) refuse('ALREADY_EXISTS', 'You have already rated this product.');
    documents.set(ownRating, { score, createdAt: Timestamp.now() });

    const details = { ...rating?.details, [score]: (rating?.details?.[score] ?? 0) + 1 };
    for (const { path } of copies) documents.update(path, { rating: { details } });
  },
};
