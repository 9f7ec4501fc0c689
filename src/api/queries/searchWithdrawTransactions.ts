export { SortOrder as SearchApiControllerSearchWithdrawTransactionsOrderEnum } from './SortOrder';

export const SearchApiControllerSearchWithdrawTransactionsStatusEnum = {
  Rejected: 'rejected',
  Pending: 'pending',
} as const;
export type SearchApiControllerSearchWithdrawTransactionsStatusEnum =
  (typeof SearchApiControllerSearchWithdrawTransactionsStatusEnum)[keyof typeof SearchApiControllerSearchWithdrawTransactionsStatusEnum];

export const SearchApiControllerSearchWithdrawTransactionsSortByEnum = {
  Id: 'id',
  CreatedAt: 'createdAt',
  UpdatedAt: 'updatedAt',
  Amount: 'amount',
  Balance: 'balance',
} as const;
export type SearchApiControllerSearchWithdrawTransactionsSortByEnum =
  (typeof SearchApiControllerSearchWithdrawTransactionsSortByEnum)[keyof typeof SearchApiControllerSearchWithdrawTransactionsSortByEnum];
