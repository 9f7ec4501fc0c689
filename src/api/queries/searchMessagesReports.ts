export { SortOrder as SearchApiControllerSearchMessagesReportsOrderEnum } from './SortOrder';

export const SearchApiControllerSearchMessagesReportsReasonEnum = {
  Spam: 'spam',
  Inappropriate: 'inappropriate',
  Aggressive: 'aggressive',
} as const;
export type SearchApiControllerSearchMessagesReportsReasonEnum =
  (typeof SearchApiControllerSearchMessagesReportsReasonEnum)[keyof typeof SearchApiControllerSearchMessagesReportsReasonEnum];

export const SearchApiControllerSearchMessagesReportsResolveStatusEnum = {
  Unresolved: 'Unresolved',
  Resolved: 'Resolved',
  Dismissed: 'Dismissed',
} as const;
export type SearchApiControllerSearchMessagesReportsResolveStatusEnum =
  (typeof SearchApiControllerSearchMessagesReportsResolveStatusEnum)[keyof typeof SearchApiControllerSearchMessagesReportsResolveStatusEnum];

export const SearchApiControllerSearchMessagesReportsSortByEnum = {
  Id: 'id',
  CreatedAt: 'createdAt',
  UpdatedAt: 'updatedAt',
} as const;
export type SearchApiControllerSearchMessagesReportsSortByEnum =
  (typeof SearchApiControllerSearchMessagesReportsSortByEnum)[keyof typeof SearchApiControllerSearchMessagesReportsSortByEnum];
