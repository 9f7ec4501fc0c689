export { SortOrder as SearchApiControllerSearchWithdrawTransactionsBySellerOrderEnum } from './SortOrder';

export const SearchApiControllerSearchWithdrawTransactionsBySellerStatusEnum = {
  Approved: 'approved',
  Rejected: 'rejected',
  Pending: 'pending',
} as const;
export type SearchApiControllerSearchWithdrawTransactionsBySellerStatusEnum =
  (typeof SearchApiControllerSearchWithdrawTransactionsBySellerStatusEnum)[keyof typeof SearchApiControllerSearchWithdrawTransactionsBySellerStatusEnum];

export const SearchApiControllerSearchWithdrawTransactionsBySellerSortByEnum = {
  Id: 'id',
  CreatedAt: 'createdAt',
  UpdatedAt: 'updatedAt',
  Amount: 'amount',
  Balance: 'balance',
} as const;
export type SearchApiControllerSearchWithdrawTransactionsBySellerSortByEnum =
  (typeof SearchApiControllerSearchWithdrawTransactionsBySellerSortByEnum)[keyof typeof SearchApiControllerSearchWithdrawTransactionsBySellerSortByEnum];
