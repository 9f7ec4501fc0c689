import type { WordOf } from './WordOf';

export const OrderStatus = { Created: 'created', Completed: 'completed', Canceled: 'canceled' } as const;
export type OrderStatus = WordOf<typeof OrderStatus>;
export {
  OrderStatus as AnlsSellerMainOrderItemStatusEnum,
  OrderStatus as AnlsSellerMainOrderItemMainOrderStatusEnum,
  OrderStatus as CreateOrderResponseStatusEnum,
  OrderStatus as OrderItemStatusEnum,
  OrderStatus as OrderItemWithIdStatusEnum,
  OrderStatus as RichOrderItemStatusEnum,
  OrderStatus as RichOrderItemDetailStatusEnum,
  OrderStatus as SearchSellerMainOrderStatsRequestMainOrderStatusEnum,
  OrderStatus as SearchSellerMainOrderStatsRequestStatusEnum,
  OrderStatus as SearchApiControllerSearchOrdersStatusEnum,
};

export const OrderGroupStatus = {
  Open: 'open',
  Processing: 'processing',
  Fulfilling: 'fulfilling',
  Completed: 'completed',
  Canceled: 'canceled',
} as const;
export type OrderGroupStatus = WordOf<typeof OrderGroupStatus>;
export {
  OrderGroupStatus as CreateOrderResponseOrderGroupStatusEnum,
  OrderGroupStatus as OrderItemOrderGroupStatusEnum,
  OrderGroupStatus as OrderItemWithIdOrderGroupStatusEnum,
  OrderGroupStatus as RichOrderItemOrderGroupStatusEnum,
  OrderGroupStatus as RichOrderItemDetailOrderGroupStatusEnum,
  OrderGroupStatus as SearchApiControllerSearchOrdersOrderGroupStatusEnum,
};

export const PickupStatus = {
  Open: 'open',
  New: 'new',
  Processing: 'processing',
  Pending: 'pending',
  Packed: 'packed',
  Completed: 'completed',
  Canceled: 'canceled',
} as const;
export type PickupStatus = WordOf<typeof PickupStatus>;
export {
  PickupStatus as CreateOrderResponsePickupStatusEnum,
  PickupStatus as OrderItemPickupStatusEnum,
  PickupStatus as OrderItemWithIdPickupStatusEnum,
  PickupStatus as RichOrderItemPickupStatusEnum,
  PickupStatus as RichOrderItemDetailPickupStatusEnum,
  PickupStatus as SearchApiControllerSearchOrdersPickupStatusEnum,
};

export const CancelStatus = { SellerApplied: 'seller_applied', AdminApproved: 'admin_approved' } as const;
export type CancelStatus = WordOf<typeof CancelStatus>;
export {
  CancelStatus as CreateOrderResponseCancelStatusEnum,
  CancelStatus as OrderItemCancelStatusEnum,
  CancelStatus as OrderItemWithIdCancelStatusEnum,
  CancelStatus as RichOrderItemCancelStatusEnum,
  CancelStatus as RichOrderItemDetailCancelStatusEnum,
};

export const OrderGroupCancelStatus = {
  PartialCanceled: 'PARTIAL_CANCELED',
  FullyCanceled: 'FULLY_CANCELED',
} as const;
export type OrderGroupCancelStatus = WordOf<typeof OrderGroupCancelStatus>;
export {
  OrderGroupCancelStatus as CreateOrderResponseOrderGroupCancelStatusEnum,
  OrderGroupCancelStatus as OrderItemOrderGroupCancelStatusEnum,
  OrderGroupCancelStatus as OrderItemWithIdOrderGroupCancelStatusEnum,
  OrderGroupCancelStatus as RichOrderItemOrderGroupCancelStatusEnum,
  OrderGroupCancelStatus as RichOrderItemDetailOrderGroupCancelStatusEnum,
};

export const RefundStatus = {
  PartiallyRefunded: 'PARTIALLY_REFUNDED',
  FullyRefunded: 'FULLY_REFUNDED',
} as const;
export type RefundStatus = WordOf<typeof RefundStatus>;
export {
  RefundStatus as CreateOrderResponseOrderRefundStatusEnum,
  RefundStatus as CreateOrderResponseOrderGroupRefundStatusEnum,
  RefundStatus as OrderItemOrderRefundStatusEnum,
  RefundStatus as OrderItemOrderGroupRefundStatusEnum,
  RefundStatus as OrderItemWithIdOrderRefundStatusEnum,
  RefundStatus as OrderItemWithIdOrderGroupRefundStatusEnum,
  RefundStatus as RichOrderItemOrderRefundStatusEnum,
  RefundStatus as RichOrderItemOrderGroupRefundStatusEnum,
  RefundStatus as RichOrderItemDetailOrderRefundStatusEnum,
  RefundStatus as RichOrderItemDetailOrderGroupRefundStatusEnum,
};

export const ListingRefundStatus = {
  PartiallyRefunded: 'PartiallyRefunded',
  Refunded: 'Refunded',
  Canceled: 'Canceled',
} as const;
export type ListingRefundStatus = WordOf<typeof ListingRefundStatus>;
export {
  ListingRefundStatus as OrderDetailWithRefundItemRefundStatusEnum,
  ListingRefundStatus as OrdersDetailWithRefundResponseOrderGroupRefundStatusEnum,
};

export const GiftingStatus = { Pending: 'PENDING', Accepted: 'ACCEPTED', Rejected: 'REJECTED' } as const;
export type GiftingStatus = WordOf<typeof GiftingStatus>;
export {
  GiftingStatus as OrderGiftingItemStatusEnum,
  GiftingStatus as SearchApiControllerSearchOrdersGiftingStatusEnum,
};

export const OrderPaymentItemStatusEnum = { Approved: 'approved', Rejected: 'rejected' } as const;
export type OrderPaymentItemStatusEnum = WordOf<typeof OrderPaymentItemStatusEnum>;

export const TransactionStatus = {
  Pending: 'pending',
  Completed: 'completed',
  Canceled: 'canceled',
} as const;
export type TransactionStatus = WordOf<typeof TransactionStatus>;
export {
  TransactionStatus as OrderTransactionItemStatusEnum,
  TransactionStatus as SearchApiControllerSearchOrderTransactionsStatusEnum,
};

export const PaymentItemStatusEnum = {
  Canceled: 'canceled',
  Processing: 'processing',
  RequiresAction: 'requires_action',
  RequiresCapture: 'requires_capture',
  RequiresConfirmation: 'requires_confirmation',
  RequiresPaymentMethod: 'requires_payment_method',
  Succeeded: 'succeeded',
} as const;
export type PaymentItemStatusEnum = WordOf<typeof PaymentItemStatusEnum>;

export const PaymentItemCaptureGroupStatusEnum = {
  RequiresPayment: 'requiresPayment',
  RequiresCapture: 'requiresCapture',
  Captured: 'captured',
  Canceled: 'canceled',
  Failed: 'failed',
} as const;
export type PaymentItemCaptureGroupStatusEnum = WordOf<typeof PaymentItemCaptureGroupStatusEnum>;

export const UpdateOrderPickupStatusDtoPickupStatusEnum = {
  New: 'new',
  Processing: 'processing',
  Packed: 'packed',
  Pending: 'pending',
  Completed: 'completed',
} as const;
export type UpdateOrderPickupStatusDtoPickupStatusEnum = WordOf<
  typeof UpdateOrderPickupStatusDtoPickupStatusEnum
>;

export const RefundOrCancel = { Refund: 'refund', Cancel: 'cancel' } as const;
export type RefundOrCancel = WordOf<typeof RefundOrCancel>;
export { RefundOrCancel as OrderApiControllerOrderRefundsDetailTypeEnum };

export const OrderGroupRole = { Master: 'master', Customer: 'customer' } as const;
export type OrderGroupRole = WordOf<typeof OrderGroupRole>;
export {
  OrderGroupRole as SearchApiControllerSearchOrdersGroupStatusEnum,
  OrderGroupRole as SearchApiControllerSearchSellerOrdersGroupStatusEnum,
  OrderGroupRole as SearchApiControllerSearchUserOrdersGroupStatusEnum,
};

export const OrderFilter = {
  SellerFirstName: 'seller.firstName',
  SellerLastName: 'seller.lastName',
  SellerEmail: 'seller.email',
  BuyerFirstName: 'buyer.firstName',
  BuyerLastName: 'buyer.lastName',
  BuyerEmail: 'buyer.email',
} as const;
export type OrderFilter = WordOf<typeof OrderFilter>;
export { OrderFilter as SearchApiControllerSearchOrdersFilterByEnum };

export const RefundWholeness = { None: 'NONE', Legacy: 'LEGACY', Partial: 'PARTIAL', Full: 'FULL' } as const;
export type RefundWholeness = WordOf<typeof RefundWholeness>;
export { RefundWholeness as SearchApiControllerSearchOrdersRefundWholenessEnum };
