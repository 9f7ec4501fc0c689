import type { SearchApi } from '@/api/resources/SearchApi';

export interface OrderVideoCriteria {
  /** Whose side of the orders: the seller's, or the buyer's. */
  mode: 'seller' | 'buyer';
  type: 'reviews' | 'thankYous';
  uid: string;
  availableOnly?: boolean;
  sortDir?: 'asc' | 'desc';
  /** Only public reviews: those about `uid` if `isSeller`, otherwise those by `uid`. Ignored in the mode 'seller'. */
  publicOnly?: boolean;
  isSeller?: boolean;
}

export const queryOrderVideos = (
  searchService: Pick<
    SearchApi,
    | 'searchApiControllerSearchSellerMessages'
    | 'searchApiControllerSearchUserMessages'
    | 'searchApiControllerSearchReviewsToSeller'
    | 'searchApiControllerSearchReviewsByUser'
  >,
  { mode, type, uid, availableOnly, sortDir, publicOnly, isSeller }: OrderVideoCriteria,
  pageNo: number,
  pageSize: number,
) => {
  const order = sortDir === 'asc' ? 'asc' : 'desc';
  const page = { sortBy: 'createdAt', order, pageNo, pageSize } as const;
  const available = availableOnly !== false;
  const isReview = type === 'reviews';
  if (mode === 'seller')
    return searchService.searchApiControllerSearchSellerMessages({
      ...page,
      sellerId: uid,
      filterBy: 'all',
      available,
      ...(isReview
        ? { purpose: 'review' as const }
        : { purpose: 'thankYou' as const, thankYouType: ['SellerToBuyer'] }),
    });
  if (!isReview || !publicOnly)
    return searchService.searchApiControllerSearchUserMessages({
      ...page,
      userId: uid,
      type: isReview ? 'review' : 'thankyou',
      available,
    });
  return isSeller
    ? searchService.searchApiControllerSearchReviewsToSeller({ ...page, sellerId: uid })
    : searchService.searchApiControllerSearchReviewsByUser({ ...page, userId: uid });
};
