export { SortOrder as SearchApiControllerSearchReviewsToSellerOrderEnum } from './SortOrder';

export const SearchApiControllerSearchReviewsToSellerSortByEnum = {
  Id: 'id',
  CreatedAt: 'createdAt',
  UpdatedAt: 'updatedAt',
  UpvoteCount: 'upvoteCount',
  TotalReportCount: 'totalReportCount',
  NewReportCount: 'newReportCount',
} as const;
export type SearchApiControllerSearchReviewsToSellerSortByEnum =
  (typeof SearchApiControllerSearchReviewsToSellerSortByEnum)[keyof typeof SearchApiControllerSearchReviewsToSellerSortByEnum];
