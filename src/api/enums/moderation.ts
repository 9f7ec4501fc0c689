import type { WordOf } from './WordOf';

export const CommentReason = {
  Spam: 'spam',
  Inappropriate: 'inappropriate',
  Aggressive: 'aggressive',
} as const;
export type CommentReason = WordOf<typeof CommentReason>;
export {
  CommentReason as AddUserToLiveStreamCommentDenylistReasonEnum,
  CommentReason as AddUserToShowEventCommentDenylistReasonEnum,
  CommentReason as AddUserToUpcomingShowCommentDenylistReasonEnum,
  CommentReason as BlockUserCommentRequestReasonEnum,
  CommentReason as CreateMessageReportRequestReasonEnum,
  CommentReason as MessageReportItemWithIdReasonEnum,
  CommentReason as UpdateBlockUserCommentRequestReasonEnum,
  CommentReason as SearchApiControllerSearchMessagesReportsReasonEnum,
};

export const OrderReason = {
  Fraud: 'fraud',
  Chargebacks: 'chargebacks',
  MultipleAccounts: 'multipleAccounts',
  InappropriateBehavior: 'inappropriateBehavior',
} as const;
export type OrderReason = WordOf<typeof OrderReason>;
export {
  OrderReason as AddUserToOrderDenylistRequestReasonEnum,
  OrderReason as UpdateOrderDenyRequestReasonEnum,
};

export const AccessSource = { Ip: 'ip', Device: 'device' } as const;
export type AccessSource = WordOf<typeof AccessSource>;
export { AccessSource as BlockAccessSourceTypeEnum, AccessSource as BlockedAccessSourceItemTypeEnum };

export const ReportStatus = {
  Unresolved: 'Unresolved',
  Resolved: 'Resolved',
  Dismissed: 'Dismissed',
} as const;
export type ReportStatus = WordOf<typeof ReportStatus>;
export {
  ReportStatus as MessageItemWithIdReportResolveStatusEnum,
  ReportStatus as MessageReportItemWithIdResolveStatusEnum,
  ReportStatus as SearchApiControllerSearchMessagesReportsResolveStatusEnum,
};

export const SearchStoreBlockedUsersItemReasonEnum = {
  Spam: 'spam',
  Inappropriate: 'inappropriate',
  Aggressive: 'aggressive',
  SellerBlock: 'seller_block',
} as const;
export type SearchStoreBlockedUsersItemReasonEnum = WordOf<typeof SearchStoreBlockedUsersItemReasonEnum>;
