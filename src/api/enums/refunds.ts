/*
 * Collects the words for refunds and order pricing: what is refunded, who bears the processing
 * fee, who gets mail, where a price came from, why an item can't be restocked, and the kinds of
 * order transaction. The const objects and their derived types are exported again for previews,
 * requests and stored records. Some words recur across sets with other casing or with a member
 * missing, so a value should not be moved between sets unchecked.
 */
import type { WordOf } from './WordOf';

export const RefundType = {
  All: 'all',
  ShippingFee: 'shippingFee',
  Listing: 'listing',
  CustomAmount: 'customAmount',
  Cancel: 'cancel',
  CancelListing: 'cancelListing',
} as const;
export type RefundType = WordOf<typeof RefundType>;
export {
  RefundType as BatchPreviewRefundItemRefundTypesEnum,
  RefundType as OrderRefundTypesEnum,
  RefundType as OrderRefundPreviewItemTypesEnum,
  RefundType as PreviewRefundOrderRequestRefundTypesEnum,
  RefundType as RefundRecordDetailItemTypesEnum,
};

/**
 * The platform is 'KESTRIX' here but 'kestrix' as a sales tax recipient and 'Kestrix' as a
 * shipping fee payer, so a payer can't be compared across those sets directly.
 */
export const ProcessingFeePayer = { Seller: 'SELLER', Kestrix: 'KESTRIX' } as const;
export type ProcessingFeePayer = WordOf<typeof ProcessingFeePayer>;
export {
  ProcessingFeePayer as BatchRefundOrderRequestProcessingFeePayerEnum,
  ProcessingFeePayer as CancelOrderRequestProcessingFeePayerEnum,
  ProcessingFeePayer as OrderRefundDetailProcessingFeePayerEnum,
  ProcessingFeePayer as OrderRefundPreviewResponseDetailProcessingFeePayerEnum,
  ProcessingFeePayer as PreviewBatchRefundOrderRequestProcessingFeePayerEnum,
  ProcessingFeePayer as PreviewRefundOrderRequestProcessingFeePayerEnum,
  ProcessingFeePayer as RefundOrderRequestProcessingFeePayerEnum,
};

/**
 * The four values cover each combination of mailing the seller and the buyer, so 'neither' states
 * the no-mail case outright.
 */
export const BatchRefundOrderRequestWhoToMailEnum = {
  Both: 'both',
  OnlySeller: 'only_seller',
  OnlyBuyer: 'only_buyer',
  Neither: 'neither',
} as const;
export type BatchRefundOrderRequestWhoToMailEnum = WordOf<typeof BatchRefundOrderRequestWhoToMailEnum>;

export const OrderItemPriceComponentsSalesTaxRecipientEnum = {
  Seller: 'seller',
  Kestrix: 'kestrix',
} as const;
export type OrderItemPriceComponentsSalesTaxRecipientEnum = WordOf<
  typeof OrderItemPriceComponentsSalesTaxRecipientEnum
>;

export const OrderItemPriceComponentsListingPriceSourceEnum = {
  Listing: 'LISTING',
  Variant: 'VARIANT',
} as const;
export type OrderItemPriceComponentsListingPriceSourceEnum = WordOf<
  typeof OrderItemPriceComponentsListingPriceSourceEnum
>;

/**
 * Not each reason means a shortage: 'IS_FULLY_RESTOCKED' is listed beside 'INVENTORY_NOT_ENOUGH',
 * so a message shown for a reason has to depend on the value.
 */
export const OrderRefundPreviewItemNonRestockableReasonEnum = {
  ListingNotExists: 'LISTING_NOT_EXISTS',
  InventoryNotEnough: 'INVENTORY_NOT_ENOUGH',
  ItemNotFullyRefundedForCustomAmountRefund: 'ITEM_NOT_FULLY_REFUNDED_FOR_CUSTOM_AMOUNT_REFUND',
  IsFullyRestocked: 'IS_FULLY_RESTOCKED',
  RemainListingSubtotalEmpty: 'REMAIN_LISTING_SUBTOTAL_EMPTY',
} as const;
export type OrderRefundPreviewItemNonRestockableReasonEnum = WordOf<
  typeof OrderRefundPreviewItemNonRestockableReasonEnum
>;

/**
 * Shipping fee, bonus and product coupon each have a twin with the refund prefix, such as 'bonus'
 * and 'refundBonus'. 'sale' and 'refundBraintree' break the pattern, so a refund's type can't be
 * built by prefixing the original.
 */
export const TransactionType = {
  Sale: 'sale',
  RefundBraintree: 'refundBraintree',
  ShippingFee: 'shippingFee',
  RefundShippingFee: 'refundShippingFee',
  Bonus: 'bonus',
  RefundBonus: 'refundBonus',
  ProductCoupon: 'productCoupon',
  RefundProductCoupon: 'refundProductCoupon',
} as const;
export type TransactionType = WordOf<typeof TransactionType>;
export {
  TransactionType as OrderTransactionItemTypeEnum,
  TransactionType as SearchApiControllerSearchOrderTransactionsTypeEnum,
};

/**
 * RefundType without 'cancel'. A preview request may carry that word, but a refund request typed
 * with this set has no member for it, so types can't be copied from one to the other unfiltered.
 */
export const RefundOrderRequestRefundTypesEnum = {
  All: 'all',
  ShippingFee: 'shippingFee',
  Listing: 'listing',
  CancelListing: 'cancelListing',
  CustomAmount: 'customAmount',
} as const;
export type RefundOrderRequestRefundTypesEnum = WordOf<typeof RefundOrderRequestRefundTypesEnum>;
