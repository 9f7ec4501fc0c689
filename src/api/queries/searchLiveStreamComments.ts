export { SortOrder as SearchApiControllerSearchLiveStreamCommentsOrderEnum } from './SortOrder';

export const SearchApiControllerSearchLiveStreamCommentsSortByEnum = {
  CreatedAt: 'createdAt',
  UpvoteCount: 'upvoteCount',
} as const;
export type SearchApiControllerSearchLiveStreamCommentsSortByEnum =
  (typeof SearchApiControllerSearchLiveStreamCommentsSortByEnum)[keyof typeof SearchApiControllerSearchLiveStreamCommentsSortByEnum];
