/*
 * Names the payment, wallet, dispute and withdrawal words as const objects, each paired with a
 * type of the same name drawn from it through WordOf. Code reads a member such as
 * PaymentType.Credit at run time and uses PaymentType as an annotation at compile time. The
 * renaming exports are further names for the same objects, not copies, so a changed member shows
 * under each alias.
 */
import type { WordOf } from './WordOf';

export const DisputeStatus = {
  Accepted: 'Accepted',
  Disputed: 'Disputed',
  Expired: 'Expired',
  Lost: 'Lost',
  Won: 'Won',
  Open: 'Open',
} as const;
export type DisputeStatus = WordOf<typeof DisputeStatus>;
export {
  DisputeStatus as BraintreeDisputeItemStatusEnum,
  DisputeStatus as DisputeStatusHistoryItemStatusEnum,
};

export const CardWalletTypeEnum = {
  AmexExpressCheckout: 'amex_express_checkout',
  ApplePay: 'apple_pay',
  GooglePay: 'google_pay',
  Masterpass: 'masterpass',
  SamsungPay: 'samsung_pay',
  VisaCheckout: 'visa_checkout',
} as const;
export type CardWalletTypeEnum = WordOf<typeof CardWalletTypeEnum>;

export const PaymentType = { Applepay: 'applepay', Credit: 'credit', Empty: 'empty' } as const;
export type PaymentType = WordOf<typeof PaymentType>;
export {
  PaymentType as CreateOrderDtoPaymentTypeEnum,
  PaymentType as CreateOrderDtoV2PaymentTypeEnum,
  PaymentType as CreateTippingOrderDtoPaymentTypeEnum,
};

/**
 * Holds the same three strings as PaymentType in a separate object, so a word added to one does
 * not reach the other. Apple Pay is 'applepay' in both but 'apple_pay' in CardWalletTypeEnum, so
 * comparing across those fails.
 */
export const TicketPaymentType = { Credit: 'credit', Applepay: 'applepay', Empty: 'empty' } as const;
export type TicketPaymentType = WordOf<typeof TicketPaymentType>;
export {
  TicketPaymentType as CreateTicketOrderRequestV1PaymentTypeEnum,
  TicketPaymentType as CreateTicketOrderRequestV2PaymentTypeEnum,
  TicketPaymentType as OrderPaymentItemPaymentTypeEnum,
  TicketPaymentType as PaymentItemPaymentTypeEnum,
};

export const WithdrawTransactionItemWithIdWithdrawTypeEnum = {
  KvrPay: 'kvrPay',
  Creator: 'creator',
} as const;
export type WithdrawTransactionItemWithIdWithdrawTypeEnum = WordOf<
  typeof WithdrawTransactionItemWithIdWithdrawTypeEnum
>;
