/*
 * Fixed words for emails, bookkeeping records and inventory changes, written here as literals
 * instead of being taken from an API enum. Each object serves code at run time, and the type of
 * the same name is derived from it, so a word is added or changed in the object alone.
 */
import type { WordOf } from '@/api/enums/WordOf';

export const EmailTemplate = {
  eventPurchase: 'eventPurchase',
  noShippoBuyer: 'noShippoBuyer',
  orderBuyer: 'orderBuyer',
  orderSeller: 'orderSeller',
  orderShipped: 'orderShipped',
  orderSummary: 'orderSummary',
  refund: 'refund',
  transferApproved: 'transferApproved',
  transferInitiated: 'transferInitiated',
  tuneIn: 'tuneIn',
  vendorApplication: 'vendorApplication',
  welcome: 'welcome',
} as const;
export type EmailTemplate = WordOf<typeof EmailTemplate>;

export const RecordType = {
  SYNC: 'SYNC',
  SHIPPO_WEB_HOOK: 'SHIPPO_WEB_HOOK',
  QUORVIA_FULFILL_WEB_HOOK: 'QUORVIA_FULFILL_WEB_HOOK',
  FINALIZE_ORDER: 'FINALIZE_ORDER',
  REFUND_ORDER: 'REFUND_ORDER',
  CANCEL_ORDER: 'CANCEL_ORDER',
} as const;
export type RecordType = WordOf<typeof RecordType>;

/**
 * Keys and values differ in case: `CreateOrder` holds 'createOrder'. Compare stored data with the
 * value, not with the key.
 */
export const ChangeRecordType = {
  CreateOrder: 'createOrder',
  CreateOrderRevert: 'createOrderRevert',
  RefundOrder: 'refundOrder',
  RefundOrderRevert: 'refundOrderRevert',
} as const;
export type ChangeRecordType = WordOf<typeof ChangeRecordType>;

/**
 * Creating an order and creating a sent item each have a revert of their own, distinct from
 * `OrderCancel` and `SendItemClose`.
 */
export const ListingInventoryChangeOperation = {
  OrderCreate: 'ORDER_CREATE',
  OrderCreateRevert: 'ORDER_CREATE_REVERT',
  OrderCancel: 'ORDER_CANCEL',
  SendItemCreate: 'SEND_ITEM_CREATE',
  SendItemCreateRevert: 'SEND_ITEM_CREATE_REVERT',
  SendItemClose: 'SEND_ITEM_CLOSE',
  Set: 'SET',
  ListingCreate: 'LISTING_CREATE',
  ListingDELETE: 'LISTING_DELETE',
} as const;
export type ListingInventoryChangeOperation = WordOf<typeof ListingInventoryChangeOperation>;

export const ListingInventorySource = {
  Order: 'ORDER',
  User: 'USER',
  SendItem: 'SEND_ITEM',
  Quorvia: 'QUORVIA',
} as const;
export type ListingInventorySource = WordOf<typeof ListingInventorySource>;
