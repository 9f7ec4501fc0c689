/*
 * The words that Shippo uses for parcels, shipments, label transactions, tracking and refunds.
 * They are literals that must match Shippo's spelling exactly, because a comparison with a changed
 * word would simply fail.
 */
import type { WordOf } from '@/api/enums/WordOf';

export const ShippoParcelState = { VALID: 'VALID' } as const;
export type ShippoParcelState = WordOf<typeof ShippoParcelState>;

export const ShippoShipmentStatus = {
  WAITING: 'WAITING',
  QUEUED: 'QUEUED',
  SUCCESS: 'SUCCESS',
  ERROR: 'ERROR',
} as const;
export type ShippoShipmentStatus = WordOf<typeof ShippoShipmentStatus>;

/**
 * `shippingLabels` offers names and tokens for only the first three of these.
 */
export const ShippoShipmentExtraSignatureConfirmation = {
  STANDARD: 'STANDARD',
  ADULT: 'ADULT',
  CERTIFIED: 'CERTIFIED',
  INDIRECT: 'INDIRECT',
  CARRIER_CONFIRMATION: 'CARRIER_CONFIRMATION',
} as const;
export type ShippoShipmentExtraSignatureConfirmation = WordOf<
  typeof ShippoShipmentExtraSignatureConfirmation
>;

export const ShippoTransactionState = { VALID: 'VALID', INVALID: 'INVALID' } as const;
export type ShippoTransactionState = WordOf<typeof ShippoTransactionState>;

/**
 * The refund words describe the transaction itself. They differ from those of
 * `ShippoRefundStatus`: a pending refund is 'REFUNDPENDING' here and 'PENDING' there.
 */
export const ShippoTransactionStatus = {
  WAITING: 'WAITING',
  QUEUED: 'QUEUED',
  SUCCESS: 'SUCCESS',
  ERROR: 'ERROR',
  REFUNDED: 'REFUNDED',
  REFUNDPENDING: 'REFUNDPENDING',
  REFUNDREJECTED: 'REFUNDREJECTED',
} as const;
export type ShippoTransactionStatus = WordOf<typeof ShippoTransactionStatus>;

/**
 * 'UNKNOWN' is a status of its own, not a missing value.
 */
export const ShippoTrackingRecordStatus = {
  UNKNOWN: 'UNKNOWN',
  PRE_TRANSIT: 'PRE_TRANSIT',
  DELIVERED: 'DELIVERED',
  TRANSIT: 'TRANSIT',
  FAILURE: 'FAILURE',
  RETURNED: 'RETURNED',
} as const;
export type ShippoTrackingRecordStatus = WordOf<typeof ShippoTrackingRecordStatus>;

export const ShippoRefundStatus = {
  QUEUED: 'QUEUED',
  PENDING: 'PENDING',
  SUCCESS: 'SUCCESS',
  ERROR: 'ERROR',
} as const;
export type ShippoRefundStatus = WordOf<typeof ShippoRefundStatus>;
