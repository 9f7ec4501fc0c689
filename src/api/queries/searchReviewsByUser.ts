export { SortOrder as SearchApiControllerSearchReviewsByUserOrderEnum } from './SortOrder';

export const SearchApiControllerSearchReviewsByUserSortByEnum = {
  Id: 'id',
  CreatedAt: 'createdAt',
  UpdatedAt: 'updatedAt',
  UpvoteCount: 'upvoteCount',
  TotalReportCount: 'totalReportCount',
  NewReportCount: 'newReportCount',
} as const;
export type SearchApiControllerSearchReviewsByUserSortByEnum =
  (typeof SearchApiControllerSearchReviewsByUserSortByEnum)[keyof typeof SearchApiControllerSearchReviewsByUserSortByEnum];
