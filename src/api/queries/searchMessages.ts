export { SortOrder as SearchApiControllerSearchMessagesOrderEnum } from './SortOrder';

export const SearchApiControllerSearchMessagesFilterByEnum = {
  All: 'all',
  Sku: 'sku',
  ListingName: 'listingName',
  CustomerName: 'customerName',
  ShowName: 'showName',
} as const;
export type SearchApiControllerSearchMessagesFilterByEnum =
  (typeof SearchApiControllerSearchMessagesFilterByEnum)[keyof typeof SearchApiControllerSearchMessagesFilterByEnum];

export const SearchApiControllerSearchMessagesReportFilterByEnum = {
  All: 'all',
  None: 'none',
  Unresolved: 'unresolved',
  Resolved: 'resolved',
} as const;
export type SearchApiControllerSearchMessagesReportFilterByEnum =
  (typeof SearchApiControllerSearchMessagesReportFilterByEnum)[keyof typeof SearchApiControllerSearchMessagesReportFilterByEnum];

export const SearchApiControllerSearchMessagesPurposeEnum = {
  Review: 'review',
  ThankYou: 'thankYou',
} as const;
export type SearchApiControllerSearchMessagesPurposeEnum =
  (typeof SearchApiControllerSearchMessagesPurposeEnum)[keyof typeof SearchApiControllerSearchMessagesPurposeEnum];

export const SearchApiControllerSearchMessagesThankYouTypeEnum = {
  RecipientToBuyer: 'RecipientToBuyer',
  SellerToBuyer: 'SellerToBuyer',
} as const;
export type SearchApiControllerSearchMessagesThankYouTypeEnum =
  (typeof SearchApiControllerSearchMessagesThankYouTypeEnum)[keyof typeof SearchApiControllerSearchMessagesThankYouTypeEnum];

export const SearchApiControllerSearchMessagesSortByEnum = {
  Id: 'id',
  CreatedAt: 'createdAt',
  UpdatedAt: 'updatedAt',
  UpvoteCount: 'upvoteCount',
  TotalReportCount: 'totalReportCount',
  NewReportCount: 'newReportCount',
} as const;
export type SearchApiControllerSearchMessagesSortByEnum =
  (typeof SearchApiControllerSearchMessagesSortByEnum)[keyof typeof SearchApiControllerSearchMessagesSortByEnum];
