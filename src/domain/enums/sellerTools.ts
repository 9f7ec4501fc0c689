/*
 * Brings together the states and types behind the seller's tools: checklist, shop connections, tax
 * forms, uploads and notifications. Some are API enums under shorter names; the others are
 * literals defined here.
 */
import type { WordOf } from '@/api/enums/WordOf';

export { RovantaItemConnectionStatusEnum as RovantaConnectionStatus } from '@/api/enums/autoReply';
export { DisputeStatus } from '@/api/enums/payments';
export {
  SellerFormW9DTOTinStatusEnum as TinStatus,
  TaxFormStatus as FormW9Status,
} from '@/api/enums/payouts';
export { CreateCustomNotificationDTOTypeEnum as CustomNotificationType } from '@/api/enums/users';

/** The steps of the seller checklist, in their order. */
export const SellerOnboardingStepType = {
  KvrPay: 'KvrPay',
  StoreInfo: 'StoreInfo',
  StoreReel: 'StoreReel',
  BusinessLocation: 'BusinessLocation',
  ShippingOptions: 'ShippingOptions',
  Inventory: 'Inventory',
  Storefront: 'Storefront',
  Rovanta: 'Rovanta',
} as const;
/**
 * The type carries no order. Code that needs the sequence must take it from the object, whose
 * string keys are listed as written.
 */
export type SellerOnboardingStepType = WordOf<typeof SellerOnboardingStepType>;

/**
 * The values are lower case, unlike those of `CustomNotificationStatus`.
 */
export const QuorviaShopStatus = { Created: 'created', Failed: 'failed' } as const;
export type QuorviaShopStatus = WordOf<typeof QuorviaShopStatus>;

export const VideoUploadType = { storePreview: 'storePreview' } as const;
export type VideoUploadType = WordOf<typeof VideoUploadType>;

export const CustomNotificationStatus = {
  Processing: 'Processing',
  Success: 'Success',
  Failed: 'Failed',
} as const;
export type CustomNotificationStatus = WordOf<typeof CustomNotificationStatus>;
