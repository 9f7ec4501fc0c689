/*
 * Gives the status words for incentive payouts, payout methods, tax forms and withdrawals. Each
 * const object feeds a type of the same name, and the renaming exports hand both out under the
 * names of requests, responses and search parameters. The sets overlap in meaning but not in
 * spelling, so a status has to be compared with the object of its own family.
 */
import type { WordOf } from './WordOf';

export const IncentivePayoutStatus = {
  Pending: 'Pending',
  Processed: 'Processed',
  Completed: 'Completed',
  Failed: 'Failed',
} as const;
export type IncentivePayoutStatus = WordOf<typeof IncentivePayoutStatus>;
export {
  IncentivePayoutStatus as AddPayoutRequestStatusEnum,
  IncentivePayoutStatus as EditPayoutRequestStatusEnum,
  IncentivePayoutStatus as PatchPayoutRequestStatusEnum,
  IncentivePayoutStatus as StoreIncentivePayoutItemStatusEnum,
  IncentivePayoutStatus as SearchApiControllerSearchSellerIncentivePayoutsStatusEnum,
};

/**
 * Spelled in lower case, unlike IncentivePayoutStatus: 'pending' here never equals 'Pending'
 * there.
 */
export const PayoutMethodStatus = {
  Approved: 'approved',
  Pending: 'pending',
  Rejected: 'rejected',
  Canceled: 'canceled',
} as const;
export type PayoutMethodStatus = WordOf<typeof PayoutMethodStatus>;
export {
  PayoutMethodStatus as CheckPayoutMethodUpdateStatusResponseStatusEnum,
  PayoutMethodStatus as EditStripePayoutMethodResponseStatusEnum,
  PayoutMethodStatus as PrivateProfilesPayoutHistoryItemWithIdStatusEnum,
  PayoutMethodStatus as SearchApiControllerSearchPrivateProfilesPayoutHistoryStatusEnum,
};

export const TaxFormStatus = {
  NotStart: 'NotStart',
  Pending: 'Pending',
  Completed: 'Completed',
  Expired: 'Expired',
} as const;
export type TaxFormStatus = WordOf<typeof TaxFormStatus>;
export { TaxFormStatus as FormW9StatusResponseStatusEnum, TaxFormStatus as SellerFormW9DTOFormW9StatusEnum };

/**
 * Tracks a different set of steps from TaxFormStatus. Only 'NotStart' is in both, so a form status
 * of 'Completed' has no counterpart here.
 */
export const SellerFormW9DTOTinStatusEnum = {
  NotStart: 'NotStart',
  Accepted: 'Accepted',
  Blocked: 'Blocked',
  Processing: 'Processing',
  Rejected: 'Rejected',
} as const;
export type SellerFormW9DTOTinStatusEnum = WordOf<typeof SellerFormW9DTOTinStatusEnum>;

/**
 * These three words also occur in PayoutMethodStatus, which adds 'canceled'. A switch written for
 * withdrawals therefore misses one case when reused for payout methods.
 */
export const WithdrawalStatus = { Approved: 'approved', Rejected: 'rejected', Pending: 'pending' } as const;
export type WithdrawalStatus = WordOf<typeof WithdrawalStatus>;
export {
  WithdrawalStatus as WithdrawTransactionExportOptionsStatusEnum,
  WithdrawalStatus as WithdrawTransactionItemWithIdStatusEnum,
  WithdrawalStatus as SearchApiControllerSearchWithdrawTransactionsStatusEnum,
  WithdrawalStatus as SearchApiControllerSearchWithdrawTransactionsBySellerStatusEnum,
};
