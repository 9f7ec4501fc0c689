export { SortOrder as SearchApiControllerSearchUserMessagesOrderEnum } from './SortOrder';

export const SearchApiControllerSearchUserMessagesSortByEnum = {
  CreatedAt: 'createdAt',
} as const;
export type SearchApiControllerSearchUserMessagesSortByEnum =
  (typeof SearchApiControllerSearchUserMessagesSortByEnum)[keyof typeof SearchApiControllerSearchUserMessagesSortByEnum];

export const SearchApiControllerSearchUserMessagesTypeEnum = {
  Review: 'review',
  Thankyou: 'thankyou',
} as const;
export type SearchApiControllerSearchUserMessagesTypeEnum =
  (typeof SearchApiControllerSearchUserMessagesTypeEnum)[keyof typeof SearchApiControllerSearchUserMessagesTypeEnum];
