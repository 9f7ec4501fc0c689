export { SortOrder as SearchApiControllerSearchPrivateProfilesPayoutHistoryOrderEnum } from './SortOrder';

export const SearchApiControllerSearchPrivateProfilesPayoutHistoryStatusEnum = {
  Approved: 'approved',
  Pending: 'pending',
  Rejected: 'rejected',
  Canceled: 'canceled',
} as const;
export type SearchApiControllerSearchPrivateProfilesPayoutHistoryStatusEnum =
  (typeof SearchApiControllerSearchPrivateProfilesPayoutHistoryStatusEnum)[keyof typeof SearchApiControllerSearchPrivateProfilesPayoutHistoryStatusEnum];

export const SearchApiControllerSearchPrivateProfilesPayoutHistorySourceTypeEnum = {
  Admin: 'admin',
  Seller: 'seller',
} as const;
export type SearchApiControllerSearchPrivateProfilesPayoutHistorySourceTypeEnum =
  (typeof SearchApiControllerSearchPrivateProfilesPayoutHistorySourceTypeEnum)[keyof typeof SearchApiControllerSearchPrivateProfilesPayoutHistorySourceTypeEnum];

export const SearchApiControllerSearchPrivateProfilesPayoutHistorySortByEnum = {
  Id: 'id',
  CreatedAt: 'createdAt',
  UpdatedAt: 'updatedAt',
  Status: 'status',
  SourceType: 'sourceType',
} as const;
export type SearchApiControllerSearchPrivateProfilesPayoutHistorySortByEnum =
  (typeof SearchApiControllerSearchPrivateProfilesPayoutHistorySortByEnum)[keyof typeof SearchApiControllerSearchPrivateProfilesPayoutHistorySortByEnum];
