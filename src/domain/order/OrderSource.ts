import type { ShowRef } from '@/domain/show/ShowRef';

/** Where a purchase was started. If missing, it is taken from the surrounding show. */
export type OrderSource =
  | { type: 'livestream' | 'replay' | 'twowaystream'; liveStreamId: string }
  | { type: 'upcomingshow'; upcomingShowId: string }
  | { type: 'store'; storeId: string; liveStreamId?: string }
  | { type: 'referralGift'; referralGiftId: string }
  | { type: 'sendItem'; sendItemId: string; source: ShowRef }
  | { type: 'shop' | 'topProducts' };
