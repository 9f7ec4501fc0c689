import type { WordOf } from './WordOf';

export const RovantaSourceTypeEnum = { Rovanta: 'ROVANTA' } as const;
export type RovantaSourceTypeEnum = WordOf<typeof RovantaSourceTypeEnum>;

export const LiveStreamSourceTypeEnum = { LiveStream: 'LIVE_STREAM' } as const;
export type LiveStreamSourceTypeEnum = WordOf<typeof LiveStreamSourceTypeEnum>;

export const OrderSourceType = {
  UpcomingShow: 'UPCOMING_SHOW',
  LiveStream: 'LIVE_STREAM',
  Store: 'STORE',
  TwoWayStream: 'TWO_WAY_STREAM',
  ReferralGifting: 'REFERRAL_GIFTING',
  SendItem: 'SEND_ITEM',
  TopProducts: 'TOP_PRODUCTS',
  Shop: 'SHOP',
  Replay: 'REPLAY',
  Rovanta: 'ROVANTA',
} as const;
export type OrderSourceType = WordOf<typeof OrderSourceType>;
export {
  OrderSourceType as OrderSourceTypeEnum,
  OrderSourceType as SearchApiControllerSearchOrdersSourceTypeEnum,
};

export const ReferralGiftingSourceTypeEnum = { ReferralGifting: 'REFERRAL_GIFTING' } as const;
export type ReferralGiftingSourceTypeEnum = WordOf<typeof ReferralGiftingSourceTypeEnum>;

export const ReplaySourceTypeEnum = { Replay: 'REPLAY' } as const;
export type ReplaySourceTypeEnum = WordOf<typeof ReplaySourceTypeEnum>;

export const SendItemSourceTypeEnum = { SendItem: 'SEND_ITEM' } as const;
export type SendItemSourceTypeEnum = WordOf<typeof SendItemSourceTypeEnum>;

export const ShopSourceTypeEnum = { Shop: 'SHOP' } as const;
export type ShopSourceTypeEnum = WordOf<typeof ShopSourceTypeEnum>;

export const StoreSourceTypeEnum = { Store: 'STORE' } as const;
export type StoreSourceTypeEnum = WordOf<typeof StoreSourceTypeEnum>;

export const TopProductsSourceTypeEnum = { TopProducts: 'TOP_PRODUCTS' } as const;
export type TopProductsSourceTypeEnum = WordOf<typeof TopProductsSourceTypeEnum>;

export const TwoWayStreamSourceTypeEnum = { TwoWayStream: 'TWO_WAY_STREAM' } as const;
export type TwoWayStreamSourceTypeEnum = WordOf<typeof TwoWayStreamSourceTypeEnum>;

export const UpcomingShowSourceTypeEnum = { UpcomingShow: 'UPCOMING_SHOW' } as const;
export type UpcomingShowSourceTypeEnum = WordOf<typeof UpcomingShowSourceTypeEnum>;
