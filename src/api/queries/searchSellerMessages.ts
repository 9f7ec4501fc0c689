export { SortOrder as SearchApiControllerSearchSellerMessagesOrderEnum } from './SortOrder';

export const SearchApiControllerSearchSellerMessagesFilterByEnum = {
  All: 'all',
  Sku: 'sku',
  ListingName: 'listingName',
  CustomerName: 'customerName',
  ShowName: 'showName',
} as const;
export type SearchApiControllerSearchSellerMessagesFilterByEnum =
  (typeof SearchApiControllerSearchSellerMessagesFilterByEnum)[keyof typeof SearchApiControllerSearchSellerMessagesFilterByEnum];

export const SearchApiControllerSearchSellerMessagesReportFilterByEnum = {
  All: 'all',
  None: 'none',
  Unresolved: 'unresolved',
  Resolved: 'resolved',
} as const;
export type SearchApiControllerSearchSellerMessagesReportFilterByEnum =
  (typeof SearchApiControllerSearchSellerMessagesReportFilterByEnum)[keyof typeof SearchApiControllerSearchSellerMessagesReportFilterByEnum];

export const SearchApiControllerSearchSellerMessagesPurposeEnum = {
  Review: 'review',
  ThankYou: 'thankYou',
} as const;
export type SearchApiControllerSearchSellerMessagesPurposeEnum =
  (typeof SearchApiControllerSearchSellerMessagesPurposeEnum)[keyof typeof SearchApiControllerSearchSellerMessagesPurposeEnum];

export const SearchApiControllerSearchSellerMessagesThankYouTypeEnum = {
  RecipientToBuyer: 'RecipientToBuyer',
  SellerToBuyer: 'SellerToBuyer',
} as const;
export type SearchApiControllerSearchSellerMessagesThankYouTypeEnum =
  (typeof SearchApiControllerSearchSellerMessagesThankYouTypeEnum)[keyof typeof SearchApiControllerSearchSellerMessagesThankYouTypeEnum];

export const SearchApiControllerSearchSellerMessagesSortByEnum = {
  Id: 'id',
  CreatedAt: 'createdAt',
  UpdatedAt: 'updatedAt',
  UpvoteCount: 'upvoteCount',
  TotalReportCount: 'totalReportCount',
  NewReportCount: 'newReportCount',
} as const;
export type SearchApiControllerSearchSellerMessagesSortByEnum =
  (typeof SearchApiControllerSearchSellerMessagesSortByEnum)[keyof typeof SearchApiControllerSearchSellerMessagesSortByEnum];
