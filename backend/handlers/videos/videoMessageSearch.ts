/*
 * Searches reviews and thank-you videos for stores, users and the row of top reviews. All searches
 * run through find, which applies the availability, the order by date and the rule on private
 * messages, so a new search should use it too. publicReviews narrows find to public reviews and
 * also supplies the home feed. The search handlers then cut the matches into pages with pageOf,
 * while the top reviews are a short list of fixed length.
 */
import { pageOf } from '@backend/handlers/search/search';
import type { Account, Documents } from '@backend/market';
import type { Handlers } from '@backend/rest/router';
import type { TopReview } from '@/api/models/discovery';
import type { VideoMessageItem } from '@/api/models/records';
import type { Fields, QuerySpec } from '@/wire/documents';

interface Look {
  documents: Documents;
  me: Account | null;
  order?: 'asc' | 'desc' | null;
  available?: boolean | null;
}

/** Private messages are visible only to their sender and their receiver. */
const isOpenTo = (me: Account | null, { visibility, userIdFrom, userIdTo }: Fields) =>
  visibility !== 'private' || (me !== null && [userIdFrom, userIdTo].includes(me.uid));

/**
 * Without other wishes, the result holds available messages, newest first. Private messages are
 * removed before the caller makes pages, so they neither show up nor leave gaps in a page.
 */
const find = ({ documents, me, order, available }: Look, where: QuerySpec['where']) =>
  documents
    .list('messages', {
      where: [...where, ['available', '==', available ?? true]],
      order: [['createdAt', order ?? 'desc']],
    })
    .filter(({ data }) => isOpenTo(me, data))
    .map(({ id, data }) => ({ id, ...data }) as VideoMessageItem);

const TOP_REVIEWS = 15;

/**
 * Further conditions are added to the two fixed ones, so callers can narrow the search but not
 * widen it to private reviews.
 */
export const publicReviews = (look: Look, ...where: QuerySpec['where']) =>
  find(look, [['purpose', '==', 'review'], ['visibility', '==', 'public'], ...where]);

/** Returns the reviews that have likes, the most liked first. */
const topReviews = (look: Look) =>
  publicReviews(look, ['upvoteCount', '>', 0]).sort((a, b) => (b.upvoteCount ?? 0) - (a.upvoteCount ?? 0));

export const videoMessageSearchHandlers: Handlers = {
  searchApiControllerSearchSellerMessages: ({ params, me, market: { documents } }) => {
    const { sellerId, purpose = 'review', thankYouType } = params;
    // A review is addressed to the seller, but a thank-you goes to the buyer and names the seller
    // in sellerId. This way a store's thank-yous include those sent by recipients of gifts.
    const side = purpose === 'review' ? 'userIdTo' : 'sellerId';
    // Without thank-you types, or with an empty list of them, all matches stay. Otherwise a
    // message needs one of the listed types.
    const found = find({ documents, me, ...params }, [
      ['purpose', '==', purpose],
      [side, '==', sellerId],
    ]).filter(
      (message) => !thankYouType?.length || thankYouType.some((type) => type === message.thankYouType),
    );
    return pageOf(found, params);
  },
  searchApiControllerSearchUserMessages: ({ params, me, market: { documents } }) => {
    // Reviews are found by their author and thank-yous by their receiver. Any type other than
    // "review" gives thank-yous.
    const isReview = params.type === 'review';
    const found = find({ documents, me, ...params }, [
      ['purpose', '==', isReview ? 'review' : 'thankYou'],
      [isReview ? 'userIdFrom' : 'userIdTo', '==', params.userId],
    ]);
    return pageOf(found, params);
  },
  // Passes on only the order, not all params as the searches above do, so unavailable reviews
  // can't be requested here.
  searchApiControllerSearchReviewsToSeller: ({ params, me, market: { documents } }) =>
    pageOf(
      publicReviews({ documents, me, order: params.order }, ['userIdTo', '==', params.sellerId]),
      params,
    ),
  searchApiControllerSearchReviewsByUser: ({ params, me, market: { documents } }) =>
    pageOf(
      publicReviews({ documents, me, order: params.order }, ['userIdFrom', '==', params.userId]),
      params,
    ),
  // Reviews with equal likes stay newest first, since sorting keeps the order in which find
  // returned them: likes of 2, 5 and 2 become 5, then the newer 2, then the older. The order is
  // taken apart, so only its listing is sent.
  discoveryApiControllerTopReviewsRow: ({ me, market: { documents } }) => ({
    data: topReviews({ documents, me })
      .slice(0, TOP_REVIEWS)
      .map(
        ({ order, ...review }): TopReview => ({
          ...review,
          listingId: order?.listingId,
          listingSnapshot: order?.listingSnapshot,
          listingDefaultImage: order?.listingSnapshot?.defaultImage,
        }),
      ),
  }),
};
